import { go, overHome } from '../../navigation';
import { openArea } from '../../navigation/areas';
import type { HomeRoutes } from '../../navigation/routes';
import { type IFromPage, useAuth } from '../../stores';
import { chooseProduct } from '../purchases';

/** Opens an area for a signed-in customer. Everybody else signs in first, and gets there after that. */
export function openForCustomer<Name extends keyof HomeRoutes>(
  name: Name,
  params: HomeRoutes[Name],
  purchase?: IFromPage['purchase'],
) {
  if (useAuth.getState().isUserLoggedIn) {
    openArea(name, params, (area) => purchase && chooseProduct(area, purchase));
    return;
  }
  signInFor({ root: 'SideMenu', flow: overHome(name, params), purchase });
}

/** Has a visitor sign in, and then follows this segment of his link once more. */
export const followAsCustomer = (link: string) => signInFor({ root: 'SideMenu', flow: {}, link });

const signInFor = (fromPage: IFromPage) =>
  go('AuthFlow', { screen: 'LogIn', params: { isFromAnotherPage: true, fromPage } });
