import type { NavigationProp } from '@react-navigation/native';
import type { DaskRoutes } from '../../navigation/routes/dask';
import type { HousingRoutes } from '../../navigation/routes/housing';

/** Of the screens that both insurances of a home share. */
export type HomeNavigation = NavigationProp<HousingRoutes & DaskRoutes>;
