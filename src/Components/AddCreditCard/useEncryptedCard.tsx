import { type ReactNode, useState } from 'react';
import { type CallPage, HiddenPage } from '../../platform/hiddenPage';
import { getPaymentToken } from '../../services/payment';
import { useContact } from '../../stores';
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
}

interface EncryptedCard {
  encrypted?: IEncryptedCard;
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
  const [run, setRun] = useState<Run>({ number: 0, card });
  const startAgain = () => setRun(({ number }) => ({ number: number + 1, card }));
  if (!isSameCard(run.card, card)) startAgain();

  const encipher = async (callPage: CallPage) => {
    try {
      const encrypted = await encrypt(card, callPage);
      setRun((current) => (current.number === run.number ? { ...current, encrypted } : current));
    } catch {
      // Without a wallet token the card cannot be saved. An edit of it tries again.
    }
  };
  return {
    encrypted: run.encrypted,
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

async function encrypt(card: CardFields, callPage: CallPage): Promise<IEncryptedCard> {
  const { externalContactNumber } = useContact.getState();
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
