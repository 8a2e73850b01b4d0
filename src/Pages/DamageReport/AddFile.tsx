/*
 * Lets the customer add files and a message to a service request, and sends all of it as one
 * issue. The request arrives as the route's parameters, from NewDemand directly or by way of
 * DemandMap, which adds an address and coordinates. It may be missing: the page then still opens,
 * but nothing is sent. What comes back from sending decides between the result page and
 * showWhatHasArrived.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Attachments } from '../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { RequestPage } from '../../Components/RequestPage';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { callCenterNumber } from '../../controllers/callCenter';
import { showWhatHasArrived } from '../../journeys/unheardRequest';
import { heard } from '../../navigation/heard';
import type {
  DamageReportRoutes,
  IRequestResultParams,
} from '../../navigation/routes/damageReport';
import { isUnheard } from '../../services/client/backend.types';
import { createIssue } from '../../services/issues';
import { knownCustomer } from '../../services/sessionStart';
import { issueOf } from './serviceRequest';

/** Sends the request for a service, with what the customer adds to it. */
export function AddFile({
  route: { params: request },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'AddFile'>) {
  // Reading the files is kept apart from what Attachments gets, because it waits until the
  // customer sends.
  const { readFiles, ...picked } = usePickedFiles(undefined, Number.POSITIVE_INFINITY);
  const [message, setMessage] = useState('');

  const showResult = (result: IRequestResultParams) =>
    navigation.push('MessageSuccessOrFail', result);

  // The customer is looked up before any file is read, so without a customer neither the reading
  // nor the sending starts.
  const handleConfirm = async () => {
    if (!request) return;
    const customer = await heard(knownCustomer);
    if (!customer) return;
    const issue = await heard(
      async () => createIssue(await readFiles(), issueOf(customer, request, message)),
      {
        // An unheard request may still have reached the service, so it is not reported as failed.
        // Other failures open the result page.
        onFailure: (failure) =>
          isUnheard(failure) ? showWhatHasArrived() : showResult({ success: false }),
      },
    );
    if (!issue) return;
    // An answer without an issueID proves neither success nor failure, so it ends like an unheard
    // request.
    if (issue.issueID) showResult({ success: true, issueId: issue.issueID });
    else showWhatHasArrived();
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
