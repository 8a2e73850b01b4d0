import type { IDamageFile } from '../../Components/DemandCard';
import { readDay } from '../../dayjs';
import type { IClaimListItem } from '../../services/claim';

export interface IClaimFileCard extends IDamageFile {
  fileNumber: string;
}

type SentClaim = Partial<IClaimListItem>;

/** Open and closed claims as the customer reads them, the latest damage first. */
export function claimCards(claims: SentClaim[]) {
  const complete = claims.filter(isComplete).sort((a, b) => dayOf(b).diff(dayOf(a)));
  return {
    open: complete.filter(isOpen).map(toCard),
    closed: complete.filter((claim) => !isOpen(claim)).map(toCard),
    /** Nothing can be said of a claim that has come without its number, date or policy. */
    isWhole: complete.length === claims.length,
  };
}

const isComplete = (claim: SentClaim): claim is IClaimListItem =>
  Boolean(claim.claimNumber) &&
  typeof claim.lossDate === 'string' &&
  typeof claim.policyType === 'string';

const isOpen = ({ claimStatus }: IClaimListItem) => claimStatus === 'AÇIK';

const dayOf = ({ lossDate }: IClaimListItem) => readDay(lossDate.slice(0, 10));

const toCard = (claim: IClaimListItem): IClaimFileCard => ({
  title: titleOf(claim.policyType),
  progress: isOpen(claim) ? 'İncelemede' : 'Kapatıldı',
  fileNumber: claim.claimNumber,
  date: claim.lossDate.slice(0, 10).replaceAll('-', '/'),
  time: claim.lossDate.slice(11, -3),
  // The card lets its details be opened.
  closingType: '',
});

/** The code of the policy type, which may follow in parentheses, says nothing to the customer. */
function titleOf(policyType: string) {
  const [name = ''] = policyType.split('(');
  return (name === policyType ? name : name.trim()).toUpperCase();
}
