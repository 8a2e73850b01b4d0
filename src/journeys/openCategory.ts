import { logInPurchase } from '../controllers/purchaseLog';
import { go } from '../navigation';
import { type ICategory, useAuth, useContact, useInsurance } from '../stores';

/** Shows the products of a category. A visitor begins without the identity of an earlier one. */
export function openCategory(category: ICategory) {
  logInPurchase('policy_group_click', { policy_name: category.name.toLocaleLowerCase('tr') });
  useInsurance.getState().setInsurance(category);
  go('HomeBuyInsuranceNavigator', {
    screen: 'CategoriesInsuranceNavigator',
    params: { screen: 'Offer' },
  });
  if (!useAuth.getState().isUserLoggedIn) useContact.getState().clearContactStore();
}
