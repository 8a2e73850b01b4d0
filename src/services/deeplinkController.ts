import { replaceRoot } from '../controllers/navigation';
import { startingLink } from '../platform/links';
import { ONBOARDING_KEY, storage } from '../stores';

export const deeplinkController = () => ({
  /**
   * Ends the start of the app. Only a customer who came without a link and has not seen the
   * onboarding yet is left there: its screens hand over by themselves.
   */
  async initDeepLink() {
    const link = await startingLink();
    if (link || storage.getBoolean(ONBOARDING_KEY)) replaceRoot('SideMenu');
  },
});
