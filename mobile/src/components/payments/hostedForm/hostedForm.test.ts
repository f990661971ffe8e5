import { runInNewContext } from 'node:vm';
import { readFormMessage } from './readFormMessage';
import { fiservStartScript, proxyStartScript } from './startScripts';

const GATEWAY = 'https://pay.example';

/** Runs a start script in as much of a page as the scripts touch. */
function runIn(origin: string, script: string) {
  const listeners: ((event: object) => void)[] = [];
  const page = { posted: [] as string[], frames: [] as Record<string, string>[], configs: [] as unknown[] };
  const window = {
    ReactNativeWebView: { postMessage: (text: string) => page.posted.push(text) },
    uComClient: { init: (config: unknown) => page.configs.push(config) },
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
  };
  const document = {
    createElement() {
      const attributes: Record<string, string> = {};
      return {
        attributes,
        setAttribute: (name: string, value: string) => Object.assign(attributes, { [name]: value }),
      };
    },
    getElementById: () => ({
      appendChild: (frame: { attributes: Record<string, string> }) => page.frames.push(frame.attributes),
    }),
  };
  runInNewContext(script, { window, document, location: { origin }, setTimeout: (run: () => void) => run() });

  const receive = (event: object) => {
    for (const listener of listeners) listener(event);
  };
  return { ...page, window, receive };
}

test("the form's URL enters the proxy page as data only", () => {
  const url = `${GATEWAY}/form?a="'></iframe><script>alert(1)\\\n`;

  expect(runIn(GATEWAY, proxyStartScript(url, [GATEWAY])).frames).toMatchObject([{ src: url }]);
});

test('a page of another origin gets neither the form nor the access token', () => {
  const foreign = `${GATEWAY}.evil.example`;

  expect(runIn(foreign, proxyStartScript(`${GATEWAY}/form`, [GATEWAY])).frames).toEqual([]);
  expect(runIn(foreign, fiservStartScript({ accessToken: 'secret' }, [GATEWAY]))).toMatchObject({
    configs: [],
    posted: [],
  });
});

test("Fiserv's script forwards the page's own events and an allowed frame's, and of others only the origin", () => {
  const { window, receive, posted, configs } = runIn(GATEWAY, fiservStartScript({ accessToken: 'secret' }, [GATEWAY]));

  receive({ source: window, origin: 'null', data: { message: 'own' } });
  receive({ source: {}, origin: GATEWAY, data: { message: 'allowed' } });
  receive({ source: {}, origin: 'https://evil.example', data: { message: 'foreign' } });

  expect(configs).toEqual([{ accessToken: 'secret' }]);
  expect(posted).toEqual(expect.arrayContaining(['own', 'allowed']));
  expect(posted).toContain('{"unheardOrigin":"https://evil.example"}');
  expect(posted.join()).not.toContain('foreign');
});

test.each([
  { message: { height: '462px' }, read: { height: 462 } },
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
  expect(readFormMessage(JSON.stringify(message))).toEqual({ hasNetworkFailed: false, ...read });
});
