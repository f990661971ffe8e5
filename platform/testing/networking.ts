import { DeviceEventEmitter } from 'react-native';
import { phone } from './phone';

type Header = [name: string, value: string];
type FormPart = { headers: Header[]; string?: string; uri?: string; name?: string };
type RequestData = { string?: string; formData?: FormPart[] };

// Keep the emitter of `XMLHttpRequest`, because the import would be a new one after `jest.resetModules`.
const events = DeviceEventEmitter;
const exchanges = new Map<number, AbortController>();

/** Requests that were cut off when the iPhone suspended the app. They fail when the app runs again. */
const cutOff = new WeakSet<AbortController>();
phone.events.suspension.subscribe((isSuspended) => {
  for (const exchange of isSuspended ? exchanges.values() : []) {
    cutOff.add(exchange);
    exchange.abort();
  }
});

/** Rejects if the simulated phone is offline. */
export const fetchFromSandbox: typeof fetch = (input, init) =>
  phone.isOnline ? sandboxFetch(input, init) : Promise.reject(new TypeError('Unable to resolve host'));

/** As React Native's `constructMultipartBody` does (NetworkingModule.kt). Each part is a string or a file's URL. */
async function encodeForm(parts: FormPart[]) {
  const form = new ServerForm.FormData();
  for (const { headers, string, uri, name } of parts) {
    const header = (wanted: string) => headers.find(([found]) => found === wanted)?.[1] ?? '';
    const field = /name="(.*?)"/.exec(header('content-disposition'))?.[1] ?? '';
    if (string != null) {
      form.append(field, string);
    } else if (uri != null) {
      if (!header('content-type')) throw new Error('Binary FormData part needs a content-type header.');
      const content = await (await fetchFromSandbox(uri)).arrayBuffer();
      form.append(field, new ServerForm.Blob([content], { type: header('content-type') }), name);
    } else {
      throw new Error('Unrecognized FormData part.');
    }
  }
  return form;
}

/** The native module behind `XMLHttpRequest`. */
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
      const answer = await fetchFromSandbox(url, { method, headers, body, signal: exchange.signal });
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
