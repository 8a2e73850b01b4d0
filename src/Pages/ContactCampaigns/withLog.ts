import { fireBaseController } from '../../controllers/fireBaseController';

/** Counts how a call ends that gives the customer something. Joining a campaign counts like getting its codes. */
export function withLog<Answer>(call: Promise<Answer>) {
  const log = (success: boolean) =>
    fireBaseController().logEvents('campaign_code_generate', { success });
  call.then(
    () => log(true),
    () => log(false),
  );
  return call;
}
