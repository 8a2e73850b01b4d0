import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Attachments } from '../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { Picture } from '../../Components/Picture';
import { RequestInformation } from '../../Components/RequestInformation';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { LoadingController } from '../../controllers/overlayControllers';
import type {
  DamageReportRoutes,
  IRequestResultParams,
  IServiceRequest,
} from '../../navigation/routes/damageReport';
import { sameSession } from '../../services/client/lateAnswers';
import { createIssue } from '../../services/issues';
import { settings } from '../../settings';
import { issueOf } from './serviceRequest';

const loading = new LoadingController();

/** Sends the request for a service, with what the customer adds to it. */
export function AddFile({
  route: { params: request },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'AddFile'>) {
  const { readFiles, ...picked } = usePickedFiles(undefined, Number.POSITIVE_INFINITY);
  const [message, setMessage] = useState('');

  const send = async (request: IServiceRequest): Promise<IRequestResultParams> => {
    try {
      const { issueID } = await createIssue(await readFiles(), issueOf(request, message));
      return issueID ? { success: true, issueId: issueID } : { success: false };
    } catch {
      return { success: false };
    }
  };

  const handleConfirm = async () => {
    if (!request) return;
    const isSameSession = sameSession();
    const result = await loading.during(() => send(request));
    // Where a link has led him elsewhere meanwhile, he finds the result on his way back.
    if (isSameSession()) navigation.push('MessageSuccessOrFail', result);
  };

  return (
    <StepPage button="Onayla" canContinue={request !== undefined} onContinue={handleConfirm}>
      <View style={styles.content}>
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          Talebiniz Oluşturulmak Üzere!
        </Text>
        <Text typography="text14" color="blueGrey" center>
          Konutunuzda hasar meydana geldi ise {settings.callCenter} Müşteri İletişim Merkezimizi
          arayarak iletişime geçilmesini rica ederiz.
        </Text>
        <Attachments {...picked} limit={5} />
        <TextInputHoveringLabel
          inputType="textarea"
          label="Mesajınız"
          value={message}
          onChangeText={setMessage}
          maxLength={500}
        />
        <RequestInformation />
        <Picture group="VehicleAndHousingDamageStack" name="file1" style={styles.picture} />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignSelf: 'center' },
});
