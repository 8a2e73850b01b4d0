import { anything, path, post, record } from './client';

interface IDeviceAndVersion {
  deviceUID: string;
  appVersion: string;
}

/** How this device last answered. Without an answer it has never been asked. */
export interface IAppRatePrompt {
  appVersion?: string | null;
  appRatePromptType?: string | null;
  /** Who said "later" may be asked again now. */
  showPrompt?: boolean | null;
}

export const getAppRatePrompt = ({ deviceUID, appVersion }: IDeviceAndVersion) =>
  post(
    path`/app-rate-prompts/get-app-rate-prompt`,
    { deviceUID, appVersion },
    record<IAppRatePrompt>,
    { isQuiet: true },
  );

export interface IAppRateAnswer extends IDeviceAndVersion {
  appRatePromptType: 'YES' | 'NO' | 'LATER';
}

export const saveAppRatePrompt = (answer: IAppRateAnswer) =>
  post(path`/app-rate-prompts/save-app-rate-prompt`, answer, anything);
