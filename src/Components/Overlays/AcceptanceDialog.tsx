/*
 * Shows a sheet in one of two forms, chosen by the type of the event. A warning is a text that has
 * to be scrolled to its end and then approved, and the outcome goes to a checkbox in a shared
 * store, where the popup can read it. Any other type shows the message as the address of a web
 * page and leaves the checkbox alone. TextToApprove keeps track of the reading, while the dialog
 * closes the sheet and writes the result.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OverlayWindow } from '../../platform/overlayWindow';
import { isWebAddress } from '../../platform/webAddress';
import { WebView } from '../../platform/webView';
import { useBrandCampaingLegalCheckbox } from '../../stores';
import { GlobalShadows } from '../../theme';
import { PageContainer } from '../PageContainer';
import { RadiusButton } from '../RadiusButton';
import { Text } from '../Text';
import { useProductIdentifier } from '../useIdentifier';
import { useMakeWay } from '../useMakeWay';
import { CloseButton } from './CloseButton';
import { dialogTexts, usePhoneWidth } from './DialogCard';
import { useOverlay } from './useOverlay';

/** A sheet above the popup that opened it: a text to read and approve, or a web page. */
export function AcceptanceDialog() {
  const identify = useProductIdentifier();
  const { setChecked } = useBrandCampaingLegalCheckbox();
  // Space left free above the sheet: a phone width of 390 gives 115.
  const top = usePhoneWidth() / 2 - 80;
  const { isOpen, event, arrival, close } = useOverlay('is:acceptance');
  useMakeWay(close);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!event) return null;

  const { type, title, message } = event;
  const closeWith = (isApproved: boolean) => {
    close();
    setChecked(isApproved);
  };
  // The cross and the browser's back button both count as a refusal and untick the checkbox.
  const refuse = () => closeWith(false);

  // The key on the text mounts it anew when arrival changes. Otherwise a second text would pass as
  // read because the first one was.
  if (type === 'warning') {
    return (
      <OverlayWindow isOpen={isOpen} label={title} onBrowserBack={refuse}>
        <View style={[styles.backdrop, { paddingTop: top }]}>
          <View style={styles.sheet}>
            <CloseButton {...identify('acceptanceClose')} onPress={refuse} style={styles.cross} />
            <Text role="heading" style={[dialogTexts.title, styles.title]}>
              {title}
            </Text>
            <TextToApprove
              key={arrival}
              text={message}
              onRead={() => setChecked(false)}
              onApprove={() => closeWith(true)}
            />
          </View>
        </View>
      </OverlayWindow>
    );
  }
  // Stays shut when the message is not a web address. Closing it is no answer, so it goes through
  // close and not through refuse.
  return (
    <OverlayWindow
      isOpen={isOpen && isWebAddress(message)}
      label={title || 'Web sayfası'}
      onBrowserBack={close}
    >
      <View style={[styles.backdrop, { paddingTop: top }]}>
        <View style={styles.sheet}>
          <CloseButton {...identify('acceptanceClose1')} onPress={close} style={styles.cross} />
          {!!title && (
            <Text role="heading" center style={dialogTexts.title}>
              {title}
            </Text>
          )}
          <PageContainer noHorizontalPadding edges={['top', 'bottom']}>
            <WebView uri={message} style={styles.page} />
          </PageContainer>
        </View>
      </View>
    </OverlayWindow>
  );
}

interface TextToApproveProps {
  text: string;
  /**
   * Called at most once for a mounted text, when its end is first seen.
   */
  onRead: () => void;
  onApprove: () => void;
}

/** Can be approved once its end has been on the screen. */
function TextToApprove({ text, onRead, onApprove }: TextToApproveProps) {
  const identify = useProductIdentifier();
  const [isRead, setIsRead] = useState(false);
  // Measured heights, where 0 means not known yet. They are kept in a ref because a change of them
  // alone needs no render.
  const heights = useRef({ view: 0, text: 0 });
  // Set at once, unlike the state, so a second event before the next render already finds it.
  const isDone = useRef(false);

  const look = (scrolled: number) => {
    const { view, text: whole } = heights.current;
    // Within 20 of the end is enough. In a view 500 high, a text of 1200 counts as read from an
    // offset of 680.
    if (view === 0 || whole === 0 || view + scrolled < whole - 20) return;
    // The last scroll event may come after the approval, which it must not undo.
    if (isDone.current) return;
    isDone.current = true;
    setIsRead(true);
    onRead();
  };

  return (
    <PageContainer noHorizontalPadding edges={['top', 'bottom']}>
      <ScrollView
        testID="legalText"
        // Who has no mouse reads to the end, too.
        tabIndex={0}
        bounces={false}
        contentContainerStyle={styles.text}
        scrollEventThrottle={400}
        onLayout={({ nativeEvent }) => {
          heights.current.view = nativeEvent.layout.height;
          // A text that fits the view never scrolls, so both measurements look, too. Whichever
          // comes last finds both heights: 400 of text in a view of 600 is read at once.
          look(0);
        }}
        onContentSizeChange={(_width, height) => {
          heights.current.text = height;
          look(0);
        }}
        onScroll={({ nativeEvent }) => look(nativeEvent.contentOffset.y)}
      >
        <Text typography="h4" center style={dialogTexts.message}>
          {text}
        </Text>
      </ScrollView>
      <View style={styles.panel}>
        <RadiusButton
          {...identify('acceptanceApprove')}
          innerText="Onaylıyorum"
          disabled={isRead}
          missing="Lütfen metni sonuna kadar okuyunuz."
          onPress={onApprove}
        />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(255,255,255,0.6)' },
  sheet: {
    flex: 1,
    backgroundColor: '#fff',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    ...GlobalShadows[5],
  },
  cross: { marginTop: 12, marginRight: 12 },
  title: { marginHorizontal: 24, marginBottom: 8 },
  text: { paddingHorizontal: 24, paddingVertical: 16 },
  panel: { paddingVertical: 16, ...GlobalShadows[5], backgroundColor: '#fff' },
  page: { flex: 1 },
});
