import { lazy, Suspense } from 'react';
import { LaunchGround } from './Pages/Start/LaunchGround';

const App = lazy(() => import('./App').then((module) => ({ default: module.App })));

/** A phone has the whole app at once. A browser shows where it is going while it fetches the rest. */
export const Root = () => (
  <Suspense fallback={<LaunchGround />}>
    <App />
  </Suspense>
);
