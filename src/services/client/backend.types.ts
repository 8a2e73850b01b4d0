import type { HttpMethod } from '../../platform/performanceMetric';
import type { Path } from './path';

export interface BackendRequest {
  method: HttpMethod;
  path: Path;
  headers: Record<string, string>;
  body?: object;
  /** The customer need not hear of its failure, or hears of it from the screen itself. */
  isQuiet?: boolean;
  /** It never carries the customer's token. */
  isAnonymous?: boolean;
}

export interface BackendAnswer {
  status: number;
  contentType?: string;
  /** The body: what its JSON holds, or its text when it is none. */
  data: unknown;
}

/** How the back-end says no. */
export interface Refusal {
  exceptionCode?: string;
  /** A Turkish text for the customer. */
  exceptionMsg?: string;
}

/** Reads what an endpoint function failed with: an answer, or nothing when none arrived. */
export function refusal(failure: unknown): Refusal {
  const data = isRecord(failure) ? failure.data : undefined;
  if (!isRecord(data)) return {};
  const { exceptionCode, exceptionMsg } = data;
  return {
    exceptionCode: typeof exceptionCode === 'string' ? exceptionCode : undefined,
    exceptionMsg: typeof exceptionMsg === 'string' ? exceptionMsg : undefined,
  };
}

const NO_CONNECTION = 'Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.';
export const NOT_COMPLETED = 'İşleminiz tamamlanamadı. Lütfen daha sonra tekrar deneyiniz.';

/** What the customer reads of a failed call: the insurer's own words, where there are any. */
export const reasonOf = (failure: unknown): string =>
  refusal(failure).exceptionMsg || (failure ? NOT_COMPLETED : NO_CONNECTION);

/** The back-end has refused what it was asked, and not merely been out of order. */
export const isRefusal = (failure: unknown) =>
  isRecord(failure) &&
  !isOutage(failure) &&
  (refusal(failure).exceptionCode !== undefined || Math.floor(Number(failure.status) / 100) === 4);

/**
 * The insurer himself says no, by a code. Only this tells that he does not know somebody: an answer may fail
 * to come, or another server may give it.
 */
export const isSaidNo = (failure: unknown) => refusal(failure).exceptionCode !== undefined;

/** Nothing has come back that the insurer himself would write: he may have done what he was asked. */
export const isUnheard = (failure: unknown) => {
  if (!isRecord(failure)) return failure === undefined;
  const { exceptionCode, exceptionMsg } = refusal(failure);
  return Number(failure.status) >= 500 && !isOutage(failure) && !exceptionCode && !exceptionMsg;
};

/** The whole back-end is out of order. The client has said so in a window that is to stay. */
export const isOutage = (failure: unknown) => isRecord(failure) && failure.status === 503;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
