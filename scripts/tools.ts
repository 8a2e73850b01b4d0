import { type ChildProcess, spawn } from 'node:child_process';
import { createConnection } from 'node:net';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Expo asks its makers for news at each start, unless told not to. */
const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const environmentWith = (values: Record<string, string>) => ({
  ...process.env,
  ...quiet,
  ...values,
});

/** Starts a script beside this one. No shell stands in between: it would be ended in its place. */
export const start = (
  script: string,
  args: string[] = [],
  environment: Record<string, string> = {},
): ChildProcess =>
  spawn(process.execPath, [script, ...args], {
    cwd: root,
    stdio: 'inherit',
    env: environmentWith(environment),
  });

interface Outcome {
  succeeded: boolean;
  output: string;
}

/** Runs a command to its end and keeps what it says. */
export function run(
  command: string,
  environment: Record<string, string> = {},
  cwd = root,
): Promise<Outcome> {
  const child = spawn(command, {
    cwd,
    shell: true,
    stdio: ['inherit', 'pipe', 'pipe'],
    env: environmentWith(environment),
  });
  let output = '';
  const keep = (text: Buffer) => {
    output += text;
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ succeeded: code === 0, output }));
  });
}

export const isTaken = (port: number): Promise<boolean> =>
  new Promise((resolve) => {
    const connection = createConnection(port, 'localhost');
    connection.on('connect', () => {
      connection.destroy();
      resolve(true);
    });
    connection.on('error', () => resolve(false));
  });
