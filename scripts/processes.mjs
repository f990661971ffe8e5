import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';

export const ROOT = path.join(import.meta.dirname, '..');

const OFFLINE_EXPO = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // `EXPO_OFFLINE` doesn't stop the development server from downloading React Native DevTools.
  EXPO_UNSTABLE_HEADLESS: '1',
  // Otherwise, `EXPO_UNSTABLE_HEADLESS` turns this option on, and Expo warns about a skipped web setup.
  EXPO_NO_WEB_SETUP: '0',
  BROWSER: 'none',
};

const running = new Set();

function stopAll() {
  for (const child of running) child.kill();
}

process.on('exit', stopAll);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(130));

/** Starts a tool of node_modules/.bin, and stops it when this process ends. */
export function launch(tool, args, { cwd = '.', env = {}, stdio = ['ignore', 'pipe', 'pipe'] } = {}) {
  const child = spawn(path.join(ROOT, 'node_modules/.bin', tool), args, {
    cwd: path.join(ROOT, cwd),
    env: { ...process.env, ...OFFLINE_EXPO, ...env },
    stdio,
  });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

/** Runs a tool of node_modules/.bin to its end. Rejects if the tool fails. */
export function run(tool, args, options) {
  const child = launch(tool, args, options);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (chunk) => (output += chunk));
  return new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) =>
      code === 0 ? resolve(output) : reject(new Error(`${tool} ${args.join(' ')} failed\n${output}`)),
    );
  });
}

/** `undefined` if the port isn't free. */
function listenOn(port) {
  return new Promise((resolve) => {
    const server = createServer().on('error', () => resolve(undefined));
    server.listen(port, () => resolve(server.unref()));
  });
}

export async function isPortFree(port) {
  const probe = await listenOn(port);
  if (probe) await new Promise((resolve) => probe.close(resolve));
  return Boolean(probe);
}

/** Tries `port` first, and then the next ones. */
export async function findFreePort(port) {
  // The second port is a lock. Otherwise, two processes could choose the same `port` at the same time.
  const lock = await listenOn(1024 + ((port + 20_000) % 60_000));
  if (lock && (await isPortFree(port))) return port;
  lock?.close();
  return findFreePort(port + 1);
}

export async function waitForResponse(url, seconds = 120) {
  for (let tries = seconds * 5; tries > 0; tries--) {
    const response = await fetch(url).catch(() => undefined);
    if (response) return response;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  throw new Error(`No server responds at ${url}`);
}

export async function isSandbox(url) {
  const result = await fetch(`${url}/control/clock/now`, { method: 'POST' })
    .then((response) => response.json())
    .catch(() => undefined);
  // A sandbox in a container refuses the request, because it seems to come from another computer.
  return typeof result === 'number' || result?.code === 'FORBIDDEN';
}

/** To serve other devices, pass this computer's IP address as `host`. */
export async function launchSandbox(port, host = 'localhost') {
  const child = launch('tsx', ['sandbox/main.ts'], { env: { SANDBOX_PORT: String(port), SANDBOX_HOST: host } });
  child.stderr.pipe(process.stderr);
  child.on('exit', (code) => code && process.exit(code));
  const url = `http://${host}:${port}`;
  await waitForResponse(url);
  return url;
}
