import { go, openOverHome, overHome } from '../../controllers/navigation';
import type { HomeRoutes } from '../../Routes/routes';
import { useAuth } from '../../stores';

/** Opens an area for a signed-in customer. Everybody else signs in first, and gets there after that. */
export function openForCustomer<Name extends keyof HomeRoutes>(
  name: Name,
  params: HomeRoutes[Name],
) {
  if (useAuth.getState().isUserLoggedIn) {
    openOverHome(name, params);
    return;
  }
  const fromPage = { root: 'SideMenu', flow: overHome(name, params) };
  go('AuthFlow', { screen: 'LogIn', params: { isFromAnotherPage: true, fromPage } });
}
