import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const NOTE = 'environment';

/** Each generated project notes which environment it is for. */
const withEnvironment: ConfigPlugin<string> = (config, environment) =>
  (['android', 'ios'] as const).reduce(
    (noted, platform) =>
      withDangerousMod(noted, [
        platform,
        (project) => {
          writeFileSync(join(project.modRequest.platformProjectRoot, NOTE), environment);
          return project;
        },
      ]),
    config,
  );

export default withEnvironment;

/**
 * Ends a release whose project was generated for customers and whose code would be for developers, or
 * the other way round: Xcode and Android Studio know no settings but those of `.env.local`.
 */
export function requireProjectFor(environment: string) {
  const { argv } = process;
  if (!argv.includes('export:embed')) return;
  const folder = argv[argv.indexOf('--platform') + 1] ?? '';
  const noted = readFileSync(join(folder, NOTE), 'utf8');
  if (noted === environment) return;
  process.stderr.write(
    `The project in ${folder}/ is for "${noted}", but its code would be for "${environment}": see .env.local, and generate the project anew with "npx expo prebuild --clean".\n`,
  );
  process.exit(1);
}
