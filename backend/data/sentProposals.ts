import { refuse } from '../refusal.ts';
import type { Proposal } from './proposals.ts';

const sent = new Map<string, Proposal[]>();

/** Has a customer get a link to what is offered to him. It says nothing but this id. */
export const send = (id: string, proposals: Proposal[]) => sent.set(id, proposals);

export const sentAs = (id: string) =>
  sent.get(id) ??
  refuse('Teklif bilgilerine ulaşılamadı.', { mistake: `nothing was sent under the id "${id}"` });
