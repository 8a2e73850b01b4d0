import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Attachments } from '../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { RequestPage } from '../../Components/RequestPage';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { callCenterNumber } from '../../controllers/callCenter';
import { heard } from '../../navigation/heard';
import type {
  DamageReportRoutes,
  IRequestResultParams,
  IServiceRequest,
} from '../../navigation/routes/damageReport';
import { createIssue } from '../../services/issues';
import { issueOf } from './serviceRequest';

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
    const result = await heard(() => send(request));
    if (result) navigation.push('MessageSuccessOrFail', result);
  };

  return (
    <RequestPage
      intro={`Konutunuzda hasar meydana geldi ise ${callCenterNumber} Müşteri İletişim Merkezimizi arayarak iletişime geçilmesini rica ederiz.`}
      canSend={request !== undefined}
      onSend={handleConfirm}
    >
      <Attachments {...picked} limit={5} />
      <TextInputHoveringLabel
        inputType="textarea"
        label="Mesajınız"
        value={message}
        onChangeText={setMessage}
        maxLength={500}
      />
    </RequestPage>
  );
}
