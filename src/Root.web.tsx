import { lazyComponent } from './Components/lazyComponent';
import { LaunchGround } from './Pages/Start/LaunchGround';
import './platform/doubleClick.web';
import './platform/keyboardPress.web';

const loadApp = async () => ({ default: (await import('./App')).App });

/** A phone has the whole app at once. A browser shows where it is going while it fetches the rest. */
export const Root = lazyComponent(loadApp, LaunchGround);
