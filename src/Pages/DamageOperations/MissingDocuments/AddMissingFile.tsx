import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Attachments } from '../../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../../Components/FileModal/usePickedFiles';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { RequestInformation } from '../../../Components/RequestInformation';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOwnPage } from '../../../Components/useOwnPage';
import { LoadingController } from '../../../controllers/overlayControllers';
import { tellUnavailable } from '../../../controllers/tellUnavailable';
import type { ClaimPagesRoutes } from '../../../navigation/routes/claimPages';
import type { IRequestResultParams } from '../../../navigation/routes/damageReport';
import { reasonForRefusal, uploadMissingFile } from '../../../services/claim';
import type { IUploadFile } from '../../../services/client';
import { sameSession } from '../../../services/client/lateAnswers';
import { useAuth, useContact } from '../../../stores';

type AddMissingFileParams = ClaimPagesRoutes['AddMissingFile'];

/** Uploads a document that a claim lacks. */
export default function AddMissingFile({ route }: { route: { params: AddMissingFileParams } }) {
  const { isOwn, opening } = useOwnPage(route.params);
  return isOwn && <Upload key={opening} {...route.params} />;
}

const loading = new LoadingController();

function Upload({ file: document }: AddMissingFileParams) {
  const identify = useIdentifier();
  const navigation = useNavigation<StackNavigationProp<ClaimPagesRoutes>>();
  const { readFiles, ...picked } = usePickedFiles(undefined, Number.POSITIVE_INFINITY);
  const isPicked = picked.files.some(({ size }) => size > 0);

  const handleConfirm = async () => {
    const isSameSession = sameSession();
    const files = await readFiles().catch(() => undefined);
    if (!files) return tellUnavailable();
    const result = await loading.during(() => send(files, document));
    if (isSameSession()) navigation.navigate('MessageSuccessOrFail', result);
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Text typography="h1Small" color="darkGreyBlue" center role="heading">
        Talebiniz Oluşturulmak Üzere!
      </Text>
      <Text typography="text14" color="blueGrey" center>
        Varsa notunuzu veya dosyanızı iletebilirsiniz.
      </Text>
      <Attachments {...picked} takesOne disabled={picked.files.length > 0} />
      <RequestInformation />
      <Picture group="VehicleAndHousingDamageStack" name="file1" style={styles.picture} />
      <RadiusButton
        {...identify('confirm')}
        innerText="Onayla"
        disabled={isPicked}
        onPress={handleConfirm}
        style={styles.confirm}
      />
    </ScrollPageContainer>
  );
}

async function send(
  files: IUploadFile[],
  { fileNoteID, docName, description }: AddMissingFileParams['file'],
): Promise<IRequestResultParams> {
  const { tckn } = useContact.getState();
  const request = { tckn, fileNoteId: fileNoteID, docName, description };
  try {
    await uploadMissingFile(files, request, useAuth.getState().authToken);
  } catch (failure) {
    return { success: false, message: reasonForRefusal(failure) };
  }
  return {
    success: true,
    issueId: fileNoteID,
    message: 'nolu hasar dosyanızın eksik evrak eklemesi tamamlanmıştır.',
  };
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16 },
  picture: { alignSelf: 'center' },
  confirm: { marginTop: 'auto' },
});
