import type { IDamageFile } from '../../Components/DemandCard';
import { newestFirst, readMoment, shownDate } from '../../dayjs';
import type { IClaimListItem } from '../../services/claim';

interface IClaimFileCard extends IDamageFile {
  fileNumber: string;
}

/** Open and closed claims as the customer reads them, the latest damage first. */
export function claimCards(claims: IClaimListItem[]) {
  const sorted = [...claims].sort((a, b) => newestFirst(a.lossDate, b.lossDate));
  return {
    open: sorted.filter(isOpen).map(toCard),
    closed: sorted.filter((claim) => !isOpen(claim)).map(toCard),
  };
}

const isOpen = ({ claimStatus }: IClaimListItem) => claimStatus === 'AÇIK';

const toCard = (claim: IClaimListItem): IClaimFileCard => ({
  title: titleOf(claim.policyType),
  progress: isOpen(claim) ? 'İncelemede' : 'Kapatıldı',
  fileNumber: claim.claimNumber,
  date: shownDate(claim.lossDate, 'DD/MM/YYYY'),
  time: timeOf(claim.lossDate),
  // The card lets its details be opened.
  closingType: '',
});

function timeOf(lossDate: string): string {
  const moment = readMoment(lossDate);
  return moment.isValid() ? moment.format('HH:mm') : '';
}

/** The code of the policy type, which may follow in parentheses, says nothing to the customer. */
function titleOf(policyType: string) {
  const [name = ''] = policyType.split('(');
  return (name === policyType ? name : name.trim()).toUpperCase();
}
