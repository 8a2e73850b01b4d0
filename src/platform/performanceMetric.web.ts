import { consoleLine } from './consoleLine';
import type * as phone from './performanceMetric';

export const startPerformanceCollection: typeof phone.startPerformanceCollection = () =>
  consoleLine('performance', 'start');

/** The browser's own network view times each request, so there is nothing to say here. */
export const startHttpMetric: typeof phone.startHttpMetric = () => ({ stop() {} });
