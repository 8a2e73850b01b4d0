import { type ReactNode, useState } from 'react';
import { type CallPage, HiddenPage } from '../../platform/hiddenPage';
import { getPaymentToken } from '../../services/payment';
import { useBuyer } from '../../stores';
import { type CardFields, cardRecord } from '../CardForm/cardFields';
import { encryption } from './encryption';

export interface IEncryptedCard {
  /** What the encryption page answered, as it stands. */
  encryptedCardData: unknown;
  /** The wallet token that it was made for. Both serve once. */
  sessionToken: string;
}

/** One enciphering of a card, from its values to the answer of the page. */
interface Run {
  number: number;
  card: CardFields;
  encrypted?: IEncryptedCard;
  hasFailed?: boolean;
}

interface EncryptedCard {
  encrypted?: IEncryptedCard;
  /** There was no wallet token for it. The customer has been told why. */
  hasFailed: boolean;
  /** Does the work, unseen. The screen must render it. */
  page: ReactNode;
  /** For another attempt, when what was made has been used. */
  encryptAgain(): void;
}

/**
 * Enciphers the card as it stands, as soon as it is wanted. After an edit what was made of the former
 * values is gone, and what may still come for them is ignored.
 */
export function useEncryptedCard({
  card,
  isWanted,
}: {
  card: CardFields;
  isWanted: boolean;
}): EncryptedCard {
  const { externalContactNumber } = useBuyer();
  const [run, setRun] = useState<Run>({ number: 0, card });
  const startAgain = () => setRun(({ number }) => ({ number: number + 1, card }));
  if (!isSameCard(run.card, card)) startAgain();

  const encipher = async (callPage: CallPage) => {
    const end = await encrypt(card, externalContactNumber, callPage).then(
      (encrypted) => ({ encrypted }),
      () => ({ hasFailed: true }),
    );
    setRun((current) => (current.number === run.number ? { ...current, ...end } : current));
  };
  return {
    encrypted: run.encrypted,
    hasFailed: run.hasFailed === true,
    page: isWanted && !run.encrypted && (
      <HiddenPage key={run.number} html={encryption} onLoad={encipher} />
    ),
    encryptAgain: startAgain,
  };
}

const isSameCard = (one: CardFields, other: CardFields) =>
  one.name === other.name &&
  one.surname === other.surname &&
  one.cardNumber === other.cardNumber &&
  one.cardExpiry === other.cardExpiry;

async function encrypt(
  card: CardFields,
  externalContactNumber: string,
  callPage: CallPage,
): Promise<IEncryptedCard> {
  const { walletToken, nonce } = await getPaymentToken(externalContactNumber);
  const { cardNumber, expMonth, expYear } = cardRecord(card);
  const holder = card.name + card.surname;
  const answer = await callPage('encryptCardInfo', [
    walletToken,
    cardNumber,
    holder,
    expMonth,
    expYear,
    '',
    nonce,
  ]);
  return { encryptedCardData: JSON.parse(answer), sessionToken: walletToken };
}
