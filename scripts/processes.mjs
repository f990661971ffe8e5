import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';

export const ROOT = path.join(import.meta.dirname, '..');

const OFFLINE_EXPO = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Without this the development server downloads React Native DevTools at every start.
  EXPO_UNSTABLE_HEADLESS: '1',
  // It would otherwise warn that it skips a check of the installed packages.
  EXPO_NO_WEB_SETUP: '0',
  BROWSER: 'none',
};

const running = new Set();

function stopAll() {
  for (const child of running) child.kill();
}

process.on('exit', stopAll);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(130));

/** Starts a tool of node_modules/.bin. It ends with this process at the latest. */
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

/** Runs a tool to its end. Its output is shown only when it fails, and then the promise rejects. */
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

/** Listens on the port until this process ends; undefined if somebody else does. */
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

/**
 * The first port from `port` on that is free. Seconds pass until a server listens there, so another port, far above,
 * keeps the choice from whoever looks meanwhile.
 */
export async function findFreePort(port) {
  const claim = await listenOn(1024 + ((port + 20_000) % 60_000));
  if (claim && (await isPortFree(port))) return port;
  claim?.close();
  return findFreePort(port + 1);
}

/** The first answer of a server that is still starting. */
export async function waitForResponse(url, seconds = 120) {
  for (let tries = seconds * 5; tries > 0; tries--) {
    const response = await fetch(url).catch(() => undefined);
    if (response) return response;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  throw new Error(`Nothing answers at ${url}`);
}

/** Whether a sandbox answers there, and not another program. Some of those accept any request, but none tells the time. */
export async function isSandbox(url) {
  const answer = await fetch(`${url}/control/clock/now`, { method: 'POST' })
    .then((response) => response.json())
    .catch(() => undefined);
  // One in a container takes this computer for a stranger's, and refuses to be controlled.
  return typeof answer === 'number' || answer?.code === 'FORBIDDEN';
}

/** Starts the sandbox and gives its address once it answers. With another host than localhost, the network reaches it. */
export async function launchSandbox(port, host = 'localhost') {
  const child = launch('tsx', ['sandbox/main.ts'], { env: { SANDBOX_PORT: String(port), SANDBOX_HOST: host } });
  child.stderr.pipe(process.stderr);
  child.on('exit', (code) => code && process.exit(code));
  const url = `http://${host}:${port}`;
  await waitForResponse(url);
  return url;
}
