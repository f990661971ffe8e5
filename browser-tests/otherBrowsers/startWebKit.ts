/*
 * Opens a WebKit browser and offers it as a `Driver` whose commands become HTTP requests to
 * WebKitWebDriver on a local port. The order of the steps matters: the display number that Xvfb
 * reports goes into the driver's environment, and a session is requested only once the driver says
 * that it is ready.
 */
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { expect } from '@playwright/test';
import { COMMANDS, type Driver, startProgram } from './Driver';

/** WebKit's test browser has no headless mode, so Xvfb provides a virtual screen. */
export async function startWebKit(): Promise<Driver> {
  const screen = startProgram('Xvfb', ['-displayfd', '1', '-screen', '0', '1024x1024x24']);
  // With `-displayfd 1`, Xvfb picks a free display and prints its number when it is ready, so the
  // output "99\n" becomes `DISPLAY=:99`.
  const [display] = await once(screen.stdout, 'data');
  const port = await freePort();
  const driver = startProgram('WebKitWebDriver', [`--port=${port}`], { DISPLAY: `:${String(display).trim()}` });

  async function call(method: string, path: string, parameters = {}) {
    const body = method === 'POST' ? JSON.stringify(parameters) : undefined;
    const response = await fetch(`http://127.0.0.1:${port}${path}`, { method, body });
    const { value } = await response.json();
    if (!response.ok) throw new Error(`${path}: ${value.error} ${value.message}`);
    return value;
  }

  // A refused connection counts as "not ready", so the poll goes on while the driver is still
  // starting.
  const isReady = () =>
    call('GET', '/status').then(
      ({ ready }) => ready,
      () => false,
    );
  await expect.poll(isReady, { message: 'WebKitWebDriver starts', timeout: 60_000 }).toBe(true);
  const { sessionId } = await call('POST', '/session', { capabilities: {} });
  const session = `/session/${sessionId}`;

  return {
    send(command, parameters) {
      const [method = '', path] = COMMANDS[command].split(' ');
      return call(method, session + path, parameters);
    },
    goBack: () => call('POST', `${session}/back`),
    async close() {
      // The driver must still be running to answer this request, and the browser draws on the
      // screen, which therefore goes last.
      await call('DELETE', session);
      driver.kill();
      screen.kill();
    },
  };
}

/**
 * Port 0 makes the system choose an unused port. The probe has to be closed before the driver can
 * listen there.
 */
async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));
  return port;
}
