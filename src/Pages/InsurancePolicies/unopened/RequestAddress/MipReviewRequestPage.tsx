/*
 * Shows the type and location of a request in a window, takes a note, and puts the request into
 * the user store. The request belongs to the page that opens the window: a typed note goes up
 * through onNote and comes back as request.notes. The window itself keeps no more than whether the
 * request was sent, which opens the success window.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormScrollView } from '../../../../Components/FormScrollView';
import { PageWindow } from '../../../../Components/Overlays/PageWindow';
import { Picture } from '../../../../Components/Picture';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { RadiusButton } from '../../../../Components/RadiusButton';
import { Text } from '../../../../Components/Text';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { useArea } from '../../../../stores/areas';
import { type ISampleRequest, useUser } from '../../../../stores/placeholders/useUser';
import { SuccessModal } from './SuccessModal';

/**
 * The caller has to store what onNote gives it, or the text field will not show what was typed.
 * onClose serves both the window's own close control and the link for changing the address, so it
 * should leave the request untouched.
 */
interface MipReviewRequestPageProps {
  isOpen: boolean;
  request: ISampleRequest;
  onNote: (notes: string) => void;
  onClose: () => void;
}

/**
 * Serves as the label of the window and as its visible heading, which keeps the two alike.
 */
const TITLE = 'Talep Detaylarını Kontrol Ediniz';

/** Shows a request once more before it is sent. */
export function MipReviewRequestPage({
  isOpen,
  request,
  onNote,
  onClose,
}: MipReviewRequestPageProps) {
  // The user store is kept per area: the request is created in the store of the area this window
  // is shown in.
  const area = useArea();
  const identify = useIdentifier();
  // Goes from false to true and is not set back here. The way on from there is the success window,
  // which navigates to the main policies page.
  const [isSent, setIsSent] = useState(false);
  // Passes on the request as it was last rendered, with the newest note, since typing renders this
  // window again. The success window opens in the same press; no result is waited for.
  const send = () => {
    useUser.in(area).createServiceRequest(request);
    setIsSent(true);
  };
  return (
    <PageWindow isOpen={isOpen} label={TITLE} onClose={onClose} close={identify('closeReview')}>
      <FormScrollView contentContainerStyle={styles.content}>
        <Picture group="mipRequest" name="reviewPage" style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          {TITLE}
        </Text>
        <Text color="blueGrey">Talep: {request.requestType}</Text>
        <Text color="blueGrey">Adres: {request.location}</Text>
        <Text typography="h3" color="darkGreyBlue">
          Lütfen Notunuz Varsa İletiniz.
        </Text>
        <TextInputHoveringLabel
          {...identify('notes')}
          inputType="textarea"
          label="Not"
          placeholder="Notunuzu Yazınız..."
          value={request.notes}
          onChangeText={onNote}
          containerStyle={styles.notes}
        />
        <RadiusButton
          {...identify('sendRequest')}
          innerText=" Talebi İlet "
          disabled
          onPress={send}
        />
        <PressableOpacity {...identify('changeAddress')} onPress={onClose} style={styles.back}>
          <Text typography="h3" color="primary" center>
            {' Adresi Değiştir '}
          </Text>
        </PressableOpacity>
      </FormScrollView>
      <SuccessModal isOpen={isSent} />
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24, paddingBottom: 40 },
  picture: { alignSelf: 'center', width: 160, height: 110 },
  notes: { minHeight: 150 },
  back: { padding: 8 },
});
