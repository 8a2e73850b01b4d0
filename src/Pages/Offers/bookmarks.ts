/*
 * Keeps marked proposals in storage as one JSON list per tckn, so that people who share a phone
 * have separate marks. Text that cannot be parsed counts as no marks.
 */
import { useState } from 'react';
import { useBuyer } from '../../stores';
import { MARKED_PROPOSALS_KEY, storage } from '../../stores/storage';

/** Whether the customer has marked a proposal, and how he changes that. It lasts from visit to visit. */
export function useBookmark(proposalNumber: number): [isMarked: boolean, toggle: () => void] {
  const { tckn } = useBuyer();
  const [isMarked, setIsMarked] = useState(() =>
    getSelectedProposals(tckn).includes(proposalNumber),
  );
  const toggle = () => {
    // Read again, because another card may have stored a mark since this one was mounted. Taking
    // out its own number first prevents duplicates.
    const others = getSelectedProposals(tckn).filter((marked) => marked !== proposalNumber);
    storeSelectedProposals(tckn, isMarked ? others : [...others, proposalNumber]);
    setIsMarked(!isMarked);
  };
  return [isMarked, toggle];
}

const keyOf = (tckn: string) => MARKED_PROPOSALS_KEY + tckn;

function getSelectedProposals(tckn: string): number[] {
  try {
    const marked: unknown = JSON.parse(storage.getString(keyOf(tckn)) ?? '[]');
    return Array.isArray(marked) ? marked.map(Number) : [];
  } catch {
    return [];
  }
}

const storeSelectedProposals = (tckn: string, proposalNumbers: number[]) =>
  storage.set(keyOf(tckn), JSON.stringify(proposalNumbers));
