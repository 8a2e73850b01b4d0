import { fireBaseController } from '../../controllers/fireBaseController';
import { go } from '../../navigation';

/** Where the customer finds the points that his reports have earned. */
export function openWallet() {
  fireBaseController().logEvents('wallet_click', { policy_name: 'tarvo kasko' });
  go('ProfileNavigator', { screen: 'LoyaltyTracker' });
}
