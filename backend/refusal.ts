import type { ContentfulStatusCode } from 'hono/utils/http-status';

interface Reason {
  status?: ContentfulStatusCode;
  exceptionCode?: string;
  /** For the developer: what was wrong with the request. */
  mistake?: string;
}

export class Refusal extends Error {
  readonly status: ContentfulStatusCode;
  readonly exceptionCode: string;
  readonly mistake: string;

  constructor(
    exceptionMsg: string,
    { status = 400, exceptionCode = 'GD2000001', mistake = exceptionMsg }: Reason,
  ) {
    super(exceptionMsg);
    this.status = status;
    this.exceptionCode = exceptionCode;
    this.mistake = mistake;
  }
}

/** Says no as the insurer does. The text is Turkish, for the customer. */
export function refuse(exceptionMsg: string, reason: Reason = {}): never {
  throw new Refusal(exceptionMsg, reason);
}
