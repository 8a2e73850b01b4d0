import { lazyScreen } from '../Components/lazyScreen';

/** Everything behind the start. It is fetched while the splash plays. */
export const SideMenu = lazyScreen(() => import('./SideMenu'));
