/*
 * Shows a button that asks the customer to confirm before the deletion of his data is requested.
 * Pressing it just opens the overlay; `requestDeletion` is called by 'Onayla' alone. 'Vazgeç', the
 * card's close control and the overlay's way back all lead to `close`, which drops the question
 * and sends nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogCard } from '../../Components/Overlays/DialogCard';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useColors } from '../../theme';
import { requestDeletion } from './requestDeletion';

/**
 * Serves as the heading of the card and as the label of the overlay.
 */
const title = 'Uyarı!';

/** The button for a customer who wants to be forgotten, and what he is asked first. */
export function DeletePersonalInfo() {
  const identify = useIdentifier();
  const { coral } = useColors();
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);

  // The request is begun first, then the card closes without waiting for the outcome. What the
  // request returns is handed on to whoever ran the action.
  const handleDeleteSubmit = () => {
    const request = requestDeletion();
    close();
    return request;
  };

  // `onButton` allows for a call without a button, hence `button?.action()`: then nothing happens
  // and the question stays open.
  return (
    <>
      <RadiusButton
        {...identify('deletePersonalInfoButton')}
        innerText="Kişisel Bilgilerimi Sil"
        disabled
        isOutlined
        color={coral}
        onPress={() => setIsAsking(true)}
        style={styles.button}
      />
      <OverlayWindow isOpen={isAsking} label={title} onBack={close}>
        <View style={styles.veil}>
          <DialogCard
            width={0.8}
            top={0.5}
            picture={<Picture group="OTP" name="illustration" style={styles.picture} />}
            title={title}
            isGrave
            message={
              'Kişisel bilgilerinizi silmek istediğinize emin misiniz?\nOnaylamanız halinde talebiniz ilgili birimlere iletilecektir.'
            }
            buttons={[
              { label: 'Onayla', action: handleDeleteSubmit },
              { label: 'Vazgeç', action: close },
            ]}
            onButton={(button) => button?.action()}
            onClose={close}
            identifiers={{
              close: identify('deletePersonalInfoClose'),
              buttons: [identify('deletePersonalInfoAccept'), identify('deletePersonalInfoCancel')],
            }}
          />
        </View>
      </OverlayWindow>
    </>
  );
}

/**
 * The veil is white at 60%, so the page still shows through around the card.
 */
const styles = StyleSheet.create({
  button: { marginTop: 24 },
  veil: { flex: 1, backgroundColor: 'rgba(255,255,255,0.6)' },
  picture: { alignSelf: 'center', width: '100%', height: 120, marginBottom: 16 },
});
