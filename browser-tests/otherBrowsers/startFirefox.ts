import { once } from 'node:events';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect } from '@playwright/test';
import { type Driver, startProgram } from './Driver';

const PREFERENCES = {
  // With 0, Firefox chooses a free port, and writes its number into the profile.
  'marionette.port': 0,
  // Customers don't have Firefox's preferences for tests, which also switch off the pop-up blocker.
  'remote.prefs.recommended': false,
};

type MarionetteResponse = { error: { message: string } | null; result: unknown };

/** Uses Firefox's own protocol, Marionette, because the driver geckodriver has no Debian package. */
export async function startFirefox(): Promise<Driver> {
  const profile = await mkdtemp(path.join(tmpdir(), 'firefox-'));
  const lines = Object.entries(PREFERENCES).map(([name, value]) => `user_pref("${name}", ${value});`);
  await writeFile(path.join(profile, 'user.js'), lines.join('\n'));
  const options = ['--headless', '--marionette', '--remote-allow-system-access', '--no-remote', '--profile', profile];
  const browser = startProgram('firefox-esr', options);

  const readPort = () => readFile(path.join(profile, 'MarionetteActivePort'), 'utf8').catch(() => '');
  await expect.poll(readPort, { message: 'Firefox starts', timeout: 120_000 }).not.toBe('');
  const call = connectToMarionette(connect(Number(await readPort()), '127.0.0.1'));
  await call('WebDriver:NewSession');

  return {
    send: (command, parameters) => call(`WebDriver:${command}`, parameters),
    async goBack() {
      await call('Marionette:SetContext', { value: 'chrome' });
      await call('WebDriver:ExecuteScript', { script: 'document.getElementById("back-button").click()', args: [] });
      await call('Marionette:SetContext', { value: 'content' });
    },
    async close() {
      const end = once(browser, 'exit');
      browser.kill();
      await end;
      await rm(profile, { recursive: true, force: true });
    },
  };
}

/** The returned function sends a command, and resolves with the command's result. */
function connectToMarionette(socket: Socket) {
  const waiting: ((response: MarionetteResponse) => void)[] = [];
  let received = Buffer.alloc(0);

  socket.on('data', (chunk) => {
    received = Buffer.concat([received, chunk]);
    for (;;) {
      // A message is its length, a colon and JSON, such as `7:[1,2,3]`. A response is `[1, id, error, result]`.
      const start = received.indexOf(':') + 1;
      const end = start + Number(received.subarray(0, start - 1));
      if (start === 0 || received.length < end) return;
      const message = JSON.parse(received.subarray(start, end).toString());
      received = received.subarray(end);
      // The first message is Firefox's greeting, which isn't an array, unlike all responses.
      if (Array.isArray(message)) waiting[message[1]]?.({ error: message[2], result: message[3] });
    }
  });

  return async (name: string, parameters = {}) => {
    const { error, result } = await new Promise<MarionetteResponse>((resolve) => {
      const id = waiting.push(resolve) - 1;
      // The 0 tells Firefox that this is a command.
      const message = JSON.stringify([0, id, name, parameters]);
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
    if (error) throw new Error(`${name}: ${error.message}`);
    return typeof result === 'object' && result && 'value' in result ? result.value : result;
  };
}
