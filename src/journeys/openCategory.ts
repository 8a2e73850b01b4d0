/*
 * Logs the press on a category, then opens the offer page in an area over the home screen and puts
 * the category into that area's own store.
 */
import { fireBaseController } from '../controllers/fireBaseController';
import { openArea } from '../navigation/areas';
import type { ICategory } from '../products/useConstant';
import { useInsurance } from '../stores';

/** Shows the products of a category. */
export function openCategory(category: ICategory) {
  fireBaseController().logEvents('policy_group_click', {
    policy_name: category.name.toLocaleLowerCase('tr'),
  });
  openArea(
    'HomeBuyInsuranceNavigator',
    { screen: 'CategoriesInsuranceNavigator', params: { screen: 'Offer' } },
    (area) => useInsurance.in(area).setInsurance(category),
  );
}
