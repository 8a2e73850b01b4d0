/*
 * Passes the start on to `consoleLine`, and settles the tracking question at once without asking
 * anyone.
 */
import { consoleLine } from './consoleLine';
import type * as phone from './socialNetwork';

export const startSocialNetwork: typeof phone.startSocialNetwork = () =>
  consoleLine('social network', 'start');

export const settleAdvertiserTracking: typeof phone.settleAdvertiserTracking = async () => {};
