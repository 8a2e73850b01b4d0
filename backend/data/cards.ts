/*
 * Saves cards in two steps: a customer gets a wallet with a fresh token and nonce, and that wallet
 * is used up when his card is kept. A kept card goes into his own list or into a separate map, and
 * is later found again in either by its id and token.
 */
import { randomUUID } from 'node:crypto';
import type { ICardKey, IPaymentToken } from '../../src/services/payment.ts';
import type { IContactBankAccount } from '../../src/stores/useContact.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';
import { nextCardNumber } from './numbers.ts';

interface Wallet extends IPaymentToken {
  owner: Customer;
}

/** By their tokens. Each serves to save one card. */
const wallets = new Map<string, Wallet>();

export function openWallet(owner: Customer): IPaymentToken {
  const token = { walletToken: randomUUID(), nonce: randomUUID() };
  wallets.set(token.walletToken, { ...token, owner });
  return token;
}

/**
 * The wallet is deleted as it is handed out, so a second call with the same token is refused, even
 * if saving the card failed in between.
 */
export function useUpWallet(walletToken: string): Wallet {
  const wallet =
    wallets.get(walletToken) ??
    refuseCard('the wallet token is unknown, or has served for another card');
  wallets.delete(walletToken);
  return wallet;
}

/** Cards that may be charged, but that their holders did not want to find in their lists. */
const unlistedCards = new Map<Customer, IContactBankAccount[]>();

interface NewCard {
  cardNumber: string;
  holder: string;
  isListed: boolean;
}

export function keepCard(owner: Customer, { cardNumber, holder, isListed }: NewCard): ICardKey {
  // A first digit of 4 means Visa; every other number is taken for a Mastercard.
  const isVisa = cardNumber.startsWith('4');
  // Only the masked number is stored: 4111111111111111 becomes 411111******1111. The first digit
  // survives, so paysInInstallments works on it too.
  const card: IContactBankAccount = {
    bankAccountId: nextCardNumber(),
    cardToken: randomUUID(),
    cardType: isVisa ? 'VISA' : 'Mastercard',
    bankName: isVisa ? 'Tulvar Bankası' : 'Meltem Bankası',
    creditCardHolderName: holder.toLocaleUpperCase('tr'),
    cardNumber: cardNumber.replace(/(?<=^.{6}).*(?=.{4}$)/, (hidden) => '*'.repeat(hidden.length)),
  };
  if (isListed) owner.record.contactBankAccountList.push(card);
  else unlistedCards.set(owner, [...(unlistedCards.get(owner) ?? []), card]);
  return { bankAccountId: card.bankAccountId, cardToken: card.cardToken };
}

/**
 * Both id and token have to match; one alone is refused.
 */
export const cardOf = (owner: Customer, key: Partial<ICardKey>): IContactBankAccount =>
  [...owner.record.contactBankAccountList, ...(unlistedCards.get(owner) ?? [])].find(
    ({ bankAccountId, cardToken }) =>
      bankAccountId === key.bankAccountId && cardToken === key.cardToken,
  ) ?? refuseCard(`${owner.record.tckn} has no such card`);

/** The insurer has contracts about instalments with the banks of Visa cards only. */
export const paysInInstallments = (cardNumber: string) => cardNumber.startsWith('4');

export const refuseCard = (mistake: string) =>
  refuse('Kart bilgileriniz doğrulanamadı. Lütfen tekrar deneyiniz.', { mistake });
