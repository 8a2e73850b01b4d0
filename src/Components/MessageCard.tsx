import { shownDate } from '../dayjs';
import type { IIssue } from '../services/issues';
import { CustomerNote, RequestCard } from './RequestCard';

/** One of the customer's requests to the insurer. */
export const MessageCard = ({ message }: { message: IIssue }) => (
  <RequestCard
    title={`Bildirim numarası: ${message.issueID}`}
    progress={message.customerResolutionStatus?.customerResolutionStatusDescription}
    lines={[
      ['Tarih:', message.issueDate && shownDate(message.issueDate, 'DD / MM / YYYY')],
      ['Kategori:', message.category?.categoryName],
    ]}
  >
    {!!message.issuerDescription && (
      <CustomerNote label="Mesaj:" text={message.issuerDescription} />
    )}
  </RequestCard>
);
