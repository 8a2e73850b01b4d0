/*
 * Lets a file be picked and uploaded for one document that a claim lacks. A guard on the route's
 * parameters mounts the form; the form reads the picked file, sends it with the customer's number
 * and hands the outcome to the result page as its parameters. A refused upload is an outcome too,
 * so it reaches that page with its reason.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { Attachments } from '../../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../../Components/FileModal/usePickedFiles';
import { RequestPage } from '../../../Components/RequestPage';
import { useOwnPage } from '../../../Components/useOwnPage';
import { tellUnavailable } from '../../../controllers/tellUnavailable';
import { heard } from '../../../navigation/heard';
import type { ClaimPagesRoutes } from '../../../navigation/routes/claimPages';
import type { IRequestResultParams } from '../../../navigation/routes/damageReport';
import { reasonForRefusal, uploadMissingFile } from '../../../services/claim';
import type { IUploadFile } from '../../../services/client';
import { useAuth, useContact } from '../../../stores';

type AddMissingFileParams = ClaimPagesRoutes['AddMissingFile'];

/** Uploads a document that a claim lacks. */
export default function AddMissingFile({ route }: { route: { params: AddMissingFileParams } }) {
  const { isOwn, opening } = useOwnPage(route.params);
  // A new `opening` changes the key, so React mounts the form anew and its local state starts from
  // the beginning.
  return isOwn && <Upload key={opening} {...route.params} />;
}

function Upload({ file: document }: AddMissingFileParams) {
  const navigation = useNavigation<StackNavigationProp<ClaimPagesRoutes>>();
  const { readFiles, ...picked } = usePickedFiles(undefined, Number.POSITIVE_INFINITY);
  const isPicked = picked.files.some(({ size }) => size > 0);

  const handleConfirm = async () => {
    // Reading comes before sending, and either step can end the chain: without files nothing is
    // uploaded, without a result nobody is led on.
    const files = await heard(readFiles, { onFailure: () => tellUnavailable() });
    if (!files) return;
    const result = await heard(() => send(files, document));
    if (result) navigation.navigate('MessageSuccessOrFail', result);
  };

  return (
    <RequestPage
      intro="Varsa notunuzu veya dosyanızı iletebilirsiniz."
      canSend={isPicked}
      onSend={handleConfirm}
    >
      <Attachments {...picked} takesOne disabled={picked.files.length > 0} />
    </RequestPage>
  );
}

async function send(
  files: IUploadFile[],
  { fileNoteID, docName, description }: AddMissingFileParams['file'],
): Promise<IRequestResultParams> {
  const request = {
    tckn: useContact.getState().tckn,
    fileNoteId: fileNoteID,
    docName,
    description,
  };
  // The failure is returned as a result and not thrown, so `handleConfirm` still navigates.
  try {
    await uploadMissingFile(files, request, useAuth.getState().authToken);
  } catch (failure) {
    return { success: false, message: reasonForRefusal(failure) };
  }
  // The result page puts the number before the message: 'N1' gives 'N1 nolu hasar dosyanızın …'.
  return {
    success: true,
    issueId: String(fileNoteID),
    message: 'nolu hasar dosyanızın eksik evrak eklemesi tamamlanmıştır.',
  };
}
