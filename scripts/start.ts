/** Starts the app in the browser, and the back-end that it talks to. */
import './assets.ts';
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
  start('node backend/index.ts', { PORT: String(BACKEND_PORT) }),
  start(`expo start --web --port ${APP_PORT}`),
];

for (const each of processes) {
  each.on('exit', (code) => {
    for (const other of processes) other.kill();
    process.exitCode = code ?? 0;
  });
}
process.on('SIGINT', () => {});
