import { settings } from '../settings';

/** Says in the browser's console what a phone would have handed to an outside service. */
export function consoleLine(service: string, call: string, data?: unknown) {
  if (settings.buildEnvironment === 'prod') return;
  const details = data === undefined ? '' : ` ${JSON.stringify(data)}`;
  // biome-ignore lint/suspicious/noConsole: the line is what this function is for
  console.debug(`[${service}] ${call}${details}`);
}
