import { settings } from '../settings';
import type * as phone from './phoneFacts';
import { samplePhone } from './samplePhone';

/** Customers are not sold an insurance for a phone that they do not have. */
export const isSample: typeof phone.isSample = settings.buildEnvironment !== 'prod';

/** A browser does not tell on which phone it runs. */
export const phoneFacts: typeof phone.phoneFacts = samplePhone;

export const systemVersion: typeof phone.systemVersion = '';
