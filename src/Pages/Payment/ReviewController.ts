/*
 * Asks the insurer what this device answered last and opens a system alert if the question is due.
 * Each button saves its answer under the same device and version, and "Oyla" goes on to the rating
 * only after that has succeeded. A request that fails ends the matter without a message.
 */
import { deviceId } from '../../platform/device';
import { appVersion, isEmulator } from '../../platform/installation';
import { openStorePage } from '../../platform/storePage';
import { requestStoreReview } from '../../platform/storeReview';
import { systemAlert } from '../../platform/systemAlert';
import {
  getAppRatePrompt,
  type IAppRatePrompt,
  saveAppRatePrompt,
} from '../../services/appRatePrompts';
import { settings } from '../../settings';

/** The insurer remembers the answer of each device and version. All emulators are one version. */
const device = { deviceUID: deviceId, appVersion: isEmulator ? 'tete15' : appVersion };

const nothing = () => undefined;

export class ReviewController {
  /** Asks a satisfied customer to rate the app, unless he has answered before. */
  requestReview() {
    getAppRatePrompt(device).then((answer) => isToBeAsked(answer) && askForRating(), nothing);
  }
}

/**
 * An answer from another version does not count. Within the same version 'YES' and 'NO' are final,
 * 'LATER' leaves it to showPrompt, and a type of null means that the customer is asked.
 */
function isToBeAsked(last: IAppRatePrompt) {
  if (last.appVersion !== device.appVersion) return true;
  if (last.appRatePromptType === 'LATER') return last.showPrompt;
  return last.appRatePromptType !== 'YES' && last.appRatePromptType !== 'NO';
}

function askForRating() {
  const answer = (appRatePromptType: 'YES' | 'NO' | 'LATER') =>
    saveAppRatePrompt({ ...device, appRatePromptType });
  systemAlert(" Poliksa'den memnun musunuz? ", '', [
    { text: 'Oyla', onPress: () => answer('YES').then(rate).catch(nothing) },
    { text: 'Daha Sonra', onPress: () => answer('LATER').catch(nothing) },
    { text: 'Asla', style: 'destructive', onPress: () => answer('NO').catch(nothing) },
  ]);
}

async function rate() {
  // The store's page is the way out where the review prompt reports false.
  if (!(await requestStoreReview())) await openStorePage(settings.storePages);
}
