/*
 * Shows a legal notice in a window that slides over the page, with a cross to leave and a button
 * to go on. It keeps no state: the caller decides whether it is open and learns of the user's
 * choice through the two callbacks.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { DialogBox } from '../../Components/Overlays/DialogBox';
import { usePhoneWidth } from '../../Components/Overlays/DialogCard';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';

/**
 * Serves as the label of the window and as its visible heading, so the two stay the same.
 */
const TITLE = 'Önemli Bilgilendirme';

interface ImportantModalProps {
  isOpen: boolean;
  /**
   * Called by the cross and by the window's own way back, so both ways out do the same.
   */
  onClose: () => void;
  /**
   * The window does not close itself when this is called; whoever owns isOpen has to see to that.
   * The unknown result allows an async function as well.
   */
  onContinue: () => unknown;
}

/** The law asks for an earthquake insurance before the building can be insured otherwise. */
export function ImportantModal({ isOpen, onClose, onContinue }: ImportantModalProps) {
  const identify = useProductIdentifier();
  // The card takes 80% of this width, so 400 gives 320. The width is computed in the render
  // because the style sheet below is made once, when the module loads.
  const phoneWidth = usePhoneWidth();
  // The cross and the button stand outside the scroll view and so stay in sight however far the
  // text is scrolled.
  return (
    <OverlayWindow isOpen={isOpen} slides label={TITLE} onBack={onClose}>
      <View style={styles.veil}>
        <DialogBox style={[styles.card, { width: phoneWidth * 0.8 }]}>
          <CloseButton {...identify('closeImportant')} onPress={onClose} style={styles.cross} />
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            <Text role="heading" typography="h1Small" color="primary" center>
              {TITLE}
            </Text>
            <Picture group="DaskAndHouse" name="important" style={styles.picture} />
            <Text color="blueGrey" center>
              Yasal Mevzuat gereği konut sigortanızda bina teminatı almak için öncesinde o binaya
              ait DASK poliçesi bulunmalıdır. DASK poliçeniz olmadan teklif alabilir ancak satın
              alma işlemini gerçekleştiremezsiniz.
            </Text>
            <Text color="primary" center>
              Bu adımdan sonra konut satın alma ekranına yönlendirileceksiniz.
            </Text>
          </ScrollView>
          <RadiusButton
            {...identify('important')}
            innerText="Tamam"
            disabled
            onPress={onContinue}
            style={styles.button}
          />
        </DialogBox>
      </View>
    </OverlayWindow>
  );
}

/**
 * The scroll view does not grow, so the card is only as tall as its content. On a low screen the
 * card may shrink to fit within the veil's padding of 24, and the text then scrolls.
 */
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  card: { flexShrink: 1 },
  cross: { marginTop: 8, marginRight: 8 },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  picture: { width: 160, height: 110 },
  button: { marginVertical: 20 },
});
