import { path, post } from './client';
import { anything, flag, maybe, record, text } from './client/schemas';

interface IDeviceAndVersion {
  deviceUID: string;
  appVersion: string;
}

/** How this device last answered. Without an answer it has never been asked. */
export interface IAppRatePrompt {
  /** Empty for a browser's page. */
  appVersion?: string;
  appRatePromptType?: string;
  /** Who said "later" may be asked again now. */
  showPrompt: boolean;
}

export const getAppRatePrompt = ({ deviceUID, appVersion }: IDeviceAndVersion) =>
  post(
    path`/app-rate-prompts/get-app-rate-prompt`,
    { deviceUID, appVersion },
    record<IAppRatePrompt>({
      appVersion: maybe(text, ''),
      appRatePromptType: maybe(text),
      showPrompt: maybe(flag, false),
    }),
    { isQuiet: true },
  );

export interface IAppRateAnswer extends IDeviceAndVersion {
  appRatePromptType: 'YES' | 'NO' | 'LATER';
}

export const saveAppRatePrompt = (answer: IAppRateAnswer) =>
  post(path`/app-rate-prompts/save-app-rate-prompt`, answer, anything);
