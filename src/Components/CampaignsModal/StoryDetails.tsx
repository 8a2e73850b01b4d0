/*
 * Shows a story's detail behind a button that unfolds and folds it. The caller owns the open
 * state: it comes in as isOpen, and a press only calls toggle. While open, DetailsText asks
 * itemDetailCtrl for a page and draws plain text, HTML or the web page of a tapped link. That link
 * is the only state kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlView } from '../../platform/htmlView';
import { isWebAddress } from '../../platform/webAddress';
import { WebView } from '../../platform/webView';
import { GlobalFonts, useColors } from '../../theme';
import { Icon } from '../Icon';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { useIdentifier } from '../useIdentifier';
import { itemDetailCtrl } from './itemDetailCtrl';

interface StoryDetailsProps {
  /**
   * Null, undefined and an empty text all leave the button out.
   */
  detail?: string | null;
  isOpen: boolean;
  toggle: () => void;
}

/** What a story says beyond its title, for those who ask. */
export function StoryDetails({ detail, isOpen, toggle }: StoryDetailsProps) {
  const identify = useIdentifier();
  const { navyBlue } = useColors();
  return (
    <View style={styles.details}>
      {isOpen ? (
        <ScrollView key={detail} style={styles.panel} contentContainerStyle={styles.panelContent}>
          <DetailsText detail={detail} />
        </ScrollView>
      ) : (
        <View style={styles.distance} />
      )}
      {detail ? (
        <PressableOpacity
          {...identify('details')}
          aria-expanded={isOpen}
          hitSlop={2}
          onPress={toggle}
          style={styles.button}
        >
          <Text typography="h3" color="navyBlue">
            {isOpen ? 'Detayları Gizle' : 'Detayları Gör'}
          </Text>
          <Icon name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} size={20} color={navyBlue} />
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/** A page behind one of its links opens in its place. */
function DetailsText({ detail }: Pick<StoryDetailsProps, 'detail'>) {
  const { width } = useWindowDimensions();
  // The last address that the HTML reported. The ScrollView is keyed by the detail, so a different
  // text mounts this component anew and forgets the link, as does closing the details.
  const [link, setLink] = useState('');
  const html = itemDetailCtrl(detail);
  // There is no page for a missing detail, nor for a text without one of the known bare tags.
  if (!html) {
    return (
      <Text color="white" style={styles.text}>
        {detail}
      </Text>
    );
  }
  // Five sixths of the window, such as 325 of 390. HTML and linked page share it.
  const style = { width: width / 1.2 };
  return isWebAddress(link) ? (
    <WebView uri={link} style={[styles.page, style]} />
  ) : (
    <HtmlView html={html} fitsContent onLink={setLink} style={style} />
  );
}

/**
 * The panel grows with its text up to this height and scrolls beyond it. A linked page takes
 * exactly this height, so it fills the panel.
 */
const PANEL_HEIGHT = 200;

const styles = StyleSheet.create({
  details: { flexShrink: 1, marginTop: 20, alignItems: 'center', pointerEvents: 'box-none' },
  panel: { maxHeight: PANEL_HEIGHT, marginHorizontal: 28, flexGrow: 0 },
  // Gives way in a low window.
  distance: { height: 50, flexShrink: 1 },
  panelContent: { alignItems: 'center' },
  page: { height: PANEL_HEIGHT, backgroundColor: 'white' },
  text: { fontSize: 15, ...GlobalFonts.bold },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 99,
    backgroundColor: 'white',
  },
});
