import { post } from './http';
import { path } from './path';

export const getProposalSmsInfo = (request: object) =>
  post(path`/callOperator/getProposalSmsInfo`, request);
