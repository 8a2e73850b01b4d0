/** Starts the app in the browser, and the back-end that it talks to. */
import { isTaken, start } from './tools.ts';

const APP_PORT = 8081;
const BACKEND_PORT = 8080;

for (const port of [APP_PORT, BACKEND_PORT]) {
  if (await isTaken(port)) {
    process.stderr.write(`Port ${port} is taken: end what runs there, then start Poliksa again.\n`);
    process.exit(1);
  }
}

const processes = [
  start('backend/index.ts', [], { PORT: String(BACKEND_PORT) }),
  start('node_modules/expo/bin/cli', ['start', '--web', '--port', String(APP_PORT)]),
];

const end = () => {
  for (const each of processes) each.kill();
};

// The one is of no use without the other.
for (const each of processes) {
  each.on('exit', (code) => {
    end();
    process.exitCode ||= code ?? 0;
  });
}
process.on('SIGINT', end).on('SIGTERM', end);
