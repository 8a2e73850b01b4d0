/*
 * Lays a dialog with the address fields over the page, on a half-dark veil. It keeps no state: the
 * caller decides whether it is open and owns the form, and the window only reports through onClose
 * that it wants to close.
 */
import { StyleSheet, View } from 'react-native';
import { FormScrollView } from '../../Components/FormScrollView';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { DialogBox } from '../../Components/Overlays/DialogBox';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import type { Form } from '../../Components/useForm';
import { OverlayWindow } from '../../platform/overlayWindow';
import { type ReturnAddress, ReturnAddressFields } from './ReturnAddressFields';

interface AddressWindowProps {
  isOpen: boolean;
  /**
   * Belongs to the caller, so what has been typed does not depend on this window staying mounted.
   */
  form: Form<ReturnAddress>;
  /**
   * Also runs on the window's own back action. It has to set isOpen to false, as nothing here
   * does.
   */
  onClose: () => void;
}

/**
 * Both the label of the window and its visible heading.
 */
export const TITLE = 'Adres Bilgileri';

/** For an address that the map does not know. */
export const AddressWindow = ({ isOpen, form, onClose }: AddressWindowProps) => (
  <OverlayWindow isOpen={isOpen} slides label={TITLE} onBack={onClose}>
    <View style={styles.veil}>
      <DialogBox style={styles.card}>
        <CloseButton onPress={onClose} style={styles.cross} />
        <FormScrollView contentContainerStyle={styles.content}>
          <Text role="heading" typography="h2" color="darkGreyBlue">
            {TITLE}
          </Text>
          <ReturnAddressFields form={form} />
          <RadiusButton innerText="Seç" disabled onPress={onClose} style={styles.choose} />
        </FormScrollView>
      </DialogBox>
    </View>
  </OverlayWindow>
);

/**
 * The card may shrink to the height that the veil leaves, so that long content scrolls inside it.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0,0,0,0.4)' },
  card: { flexShrink: 1 },
  cross: { marginTop: 8, marginRight: 8 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
  choose: { marginTop: 24 },
});
