import { fireBaseController } from '../../controllers/fireBaseController';

/** Joining a campaign counts like getting its codes. */
export const logCodeGenerated = (success: boolean) =>
  fireBaseController().logEvents('campaign_code_generate', { success });
