/*
 * Tests the scripts that start the hosted forms, and the function that reads the forms' messages.
 * The scripts run in a Node `vm` context against a fake page, which records posted messages, added
 * frames and client configurations. Tests move that page forward by hand with `loadClient`,
 * `passTime` and `receive`.
 */
import { runInNewContext } from 'node:vm';
import { readByForeignPage } from '../../../../testing/readByForeignPage';
import { readFormMessage } from './readFormMessage';
import { fiservStartScript, proxyStartScript } from './startScripts';

const GATEWAY = 'https://pay.example';
const CONFIG = { accessToken: 'secret' };

/** The fake page has only what the scripts use. */
function runIn(origin: string, script: string) {
  const listeners: ((event: object) => void)[] = [];
  const timers = new Set<() => void>();
  const page = { posted: [] as string[], frames: [] as Record<string, string>[], configs: [] as unknown[] };
  const window = {
    ReactNativeWebView: { postMessage: (text: string) => page.posted.push(text) },
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
  };
  const document = {
    createElement() {
      const attributes: Record<string, string> = {};
      return {
        attributes,
        style: {},
        setAttribute: (name: string, value: string) => Object.assign(attributes, { [name]: value }),
      };
    },
    body: { style: {} },
    querySelector: () => ({}),
    getElementById: () => ({
      appendChild: (frame: { attributes: Record<string, string> }) => page.frames.push(frame.attributes),
    }),
  };
  const globals: Record<string, unknown> = {
    window,
    document,
    location: { origin },
    // Runs the callback at once, whatever the delay, so that no test has to wait.
    setTimeout: (run: () => void) => run(),
    // The callback doubles as the timer's ID, which lets `clearInterval` delete it from the set.
    // Nothing runs until a test calls `passTime`.
    setInterval(run: () => void) {
      timers.add(run);
      return run;
    },
    clearInterval: (run: () => void) => timers.delete(run),
  };
  runInNewContext(script, globals);

  // The spread copies references to the arrays, so a test that destructures `posted` or `configs`
  // still sees later entries.
  return {
    ...page,
    window,
    receive(event: object) {
      for (const listener of listeners) listener(event);
    },
    passTime() {
      for (const run of timers) run();
    },
    // Adds the client to the object that already serves as the script's global scope, so a running
    // script finds it at its next look.
    loadClient: () => Object.assign(globals, { uComClient: { init: (config: unknown) => page.configs.push(config) } }),
  };
}

test("the form's URL enters the proxy page as data only", () => {
  // Quotes, tags, a backslash and a line break would end a string or the markup around it if the
  // URL were pasted in unescaped.
  const url = `${GATEWAY}/form?a="'></iframe><script>alert(1)\\\n`;

  expect(runIn(GATEWAY, proxyStartScript(url, [GATEWAY])).frames).toMatchObject([{ src: url }]);
});

test('a page of another origin gets neither the form nor the access token', () => {
  // Begins with the complete allowed origin, so a check that compares only the beginning would
  // accept it.
  const foreign = `${GATEWAY}.evil.example`;

  expect(runIn(foreign, proxyStartScript(`${GATEWAY}/form`, [GATEWAY])).frames).toEqual([]);
  const { loadClient, passTime, configs, posted } = runIn(foreign, fiservStartScript(CONFIG, [GATEWAY]));
  // Without these two steps, the empty arrays could simply mean that the script is still waiting
  // for the client.
  loadClient();
  passTime();
  expect([configs, posted]).toEqual([[], []]);
});

test('a foreign page can read neither script', () => {
  const scripts = [proxyStartScript(`${GATEWAY}/form`, [GATEWAY]), fiservStartScript(CONFIG, [GATEWAY])];
  expect(scripts.flatMap(readByForeignPage)).toEqual([]);
});

test("Fiserv's script forwards the page's own events and an allowed frame's, and of others only the origin", () => {
  const { window, receive, posted, loadClient, passTime } = runIn(GATEWAY, fiservStartScript(CONFIG, [GATEWAY]));
  loadClient();
  passTime();

  // The page's own event has the origin "null", so the script must recognize it by its `source`.
  // The two events after it have another source and differ only in their origin and text.
  receive({ source: window, origin: 'null', data: { message: 'own' } });
  receive({ source: {}, origin: GATEWAY, data: { message: 'allowed' } });
  receive({ source: {}, origin: 'https://evil.example', data: { message: 'foreign' } });

  expect(posted).toEqual(expect.arrayContaining(['own', 'allowed']));
  expect(posted).toContain('{"unheardOrigin":"https://evil.example"}');
  expect(posted.join()).not.toContain('foreign');
});

test("Fiserv's script waits for the gateway's client, and until then nothing shows that the form is alive", () => {
  const { window, receive, posted, configs, loadClient, passTime } = runIn(
    GATEWAY,
    fiservStartScript(CONFIG, [GATEWAY]),
  );
  passTime();
  receive({ source: window, data: 'a timer of the page' });
  expect(posted).toEqual([]);

  loadClient();
  // Time passes twice, but `init` may be called only once, so the second round must not start the
  // client again.
  passTime();
  passTime();
  expect(configs).toEqual([CONFIG]);
  receive({ source: window, data: { message: 'own' } });
  expect(posted).toContain('own');
});

// Wrong types are dropped one by one: a numeric `tokenId` loses the token, but the height beside
// it stays. The text "auto" contains no digits and gives 0, while the number 0 counts as no
// height. Only an empty `response` means a failure, because the strict schema rejects one with a
// `code`.
test.each([
  { message: { height: '462px' }, read: { height: 462 } },
  { message: { height: '462.5px' }, read: { height: 462.5 } },
  { message: { height: 'auto' }, read: { height: 0 } },
  { message: { height: 0 }, read: {} },
  { message: { type: 3, emittedBy: 'cvv', isValid: 'yes' }, read: { validity: { field: 'cvv', isValid: false } } },
  { message: { response: {} }, read: { hasNetworkFailed: true } },
  { message: { response: { code: 200 } }, read: {} },
  { message: { paymentKeys: 'key' }, read: {} },
  { message: { paymentKeys: [] }, read: {} },
  { message: { token: { tokenId: 7 }, height: 5 }, read: { height: 5 } },
  { message: { type: 'iframe_communication', data: { token: { tokenId: 'wrapped' } } }, read: {} },
])('$message is read as $read', ({ message, read }) => {
  // `toEqual` ignores properties that are `undefined`, so the rows needn't list what a message
  // lacks.
  expect(readFormMessage(JSON.stringify(message))).toEqual({ hasNetworkFailed: false, ...read });
});
