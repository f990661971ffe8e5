import { DeviceEventEmitter } from 'react-native';
import { phone } from './phone';

type Header = [name: string, value: string];
type FormPart = { headers: Header[]; string?: string; uri?: string; name?: string };
type RequestData = { string?: string; formData?: FormPart[] };

// After a restart of the app's modules, another look at it would give another emitter.
const events = DeviceEventEmitter;
const exchanges = new Map<number, AbortController>();

/** An iPhone takes the connections of an app that it suspends. The app hears of it when it runs again. */
const cutOff = new WeakSet<AbortController>();
phone.events.suspension.subscribe((isSuspended) => {
  for (const exchange of isSuspended ? exchanges.values() : []) {
    cutOff.add(exchange);
    exchange.abort();
  }
});

/** The servers, as a test's own code and the phone's browser reach them. */
export const reachServer: typeof fetch = (input, init) =>
  phone.isOnline ? sandboxFetch(input, init) : Promise.reject(new TypeError('Unable to resolve host'));

/** A part is a text or a file's address, as constructMultipartBody reads it in NetworkingModule.kt. */
async function encodeForm(parts: FormPart[]) {
  const form = new ServerForm.FormData();
  for (const { headers, string, uri, name } of parts) {
    const header = (wanted: string) => headers.find(([found]) => found === wanted)?.[1] ?? '';
    const field = /name="(.*?)"/.exec(header('content-disposition'))?.[1] ?? '';
    if (string != null) {
      form.append(field, string);
    } else if (uri != null) {
      if (!header('content-type')) throw new Error('Binary FormData part needs a content-type header.');
      const content = await (await reachServer(uri)).arrayBuffer();
      form.append(field, new ServerForm.Blob([content], { type: header('content-type') }), name);
    } else {
      throw new Error('Unrecognized FormData part.');
    }
  }
  return form;
}

/**
 * React Native's native half of `XMLHttpRequest`, as in NetworkingModule.kt. It hands over answers as events, which need
 * no timer.
 */
export const networkingModule = {
  addListener: () => undefined,
  removeListeners: () => undefined,
  abortRequest: (id: number) => exchanges.get(id)?.abort(),

  async sendRequest(method: string, url: string, id: number, headers: Header[], data: RequestData): Promise<void> {
    const tell = (event: string, ...args: unknown[]) => events.emit(event, [id, ...args]);
    const exchange = new AbortController();
    exchanges.set(id, exchange);
    try {
      if (phone.isSuspended) await phone.untilSuspended(false);
      const body = data.formData ? await encodeForm(data.formData) : data.string;
      const answer = await reachServer(url, { method, headers, body, signal: exchange.signal });
      tell('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), answer.url);
      tell('didReceiveNetworkData', await answer.text());
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      if (cutOff.has(exchange)) await phone.untilSuspended(false);
      else if (exchange.signal.aborted) return;
      tell('didCompleteNetworkResponse', String(error), false);
    } finally {
      exchanges.delete(id);
    }
  },
};
