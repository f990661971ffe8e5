import { fetchUncached } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { dropEmptyMembers, dropNullMembers } from '../../rules/values/dropNullMembers';
import { removeHtml } from '../../rules/values/htmlToText';
import { fieldAt, isEmptyRecord, textAt } from '../../rules/values/isRecord';
import { addHeaders, setHeaders } from './addHeaders';
import type { ApiRequest, EndpointOptions, Outcome } from './request';
import { parseErrorBody, parseResponseBody } from './responseParsers';
import { buildUrl, isBackEndUrl, urlForLog } from './urls';

type Settings = CoreConfig & { isRemoteV3Enabled: boolean };
type Answer = { response: Response; text: string };

const NOT_MODIFIED = 304;
const BAD_REQUEST = 400;
const NOT_FOUND = 404;
const WRITTEN_BY_EDITORS = /^\/(contentful|guestRewards)/;
/** A page in place of an answer, such as the one on which a hotel's guests sign in, or a record of which a part is missing. */
const NOT_WORDS = /^\s*[<{[]/;

function encodeBody(body: unknown, headers: Headers): FormData | string | undefined {
  // Form data gets its content type from `fetch`, which alone knows the boundary.
  if (body === undefined || body instanceof FormData) return body;
  if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  return JSON.stringify(body);
}

const reported = new Set<string>();

/** The body stays on the phone. One record for each address says enough. */
function reportOnce(eventName: string, { method = 'GET', url }: ApiRequest, details: object) {
  const address = `${method} ${urlForLog(url)}`;
  if (reported.has(`${eventName} ${address}`)) return;
  reported.add(`${eventName} ${address}`);
  void logger({ level: LogLevel.ERROR, eventName, params: { url: address, ...details } });
}

function unreadable(reason: string, request: ApiRequest, status: number): Outcome {
  reportOnce('unreadable_answer', request, { status, reason });
  return { error: { status: 'PARSING_ERROR', error: reason } };
}

/** Where an exception arose. Its message is left out, because it may quote the answer. */
const placeOf = (exception: unknown) => ({
  name: textAt(exception, 'name'),
  stack: textAt(exception, 'stack')?.replace(textAt(exception, 'message') ?? '', ''),
});

/** Some servers refuse with status 200, and say so only in the answer. */
const saysNo = (answer: unknown): boolean =>
  fieldAt(answer, 'success') === false || !isEmptyRecord(Object(fieldAt(answer, 'errors')));

function readJson(data: unknown, status: number, isSuccess: boolean, request: ApiRequest): Outcome {
  if (WRITTEN_BY_EDITORS.test(request.url)) {
    // An editor may empty a text on purpose, and a tile for everybody has one.
    dropNullMembers(data);
    removeHtml(data);
  } else dropEmptyMembers(data);
  if (!isSuccess) return { error: { status, data: parseErrorBody(request, data) } };
  if (request.isFailure?.(data)) return { error: { status: 'CUSTOM_ERROR', data } };
  if (request.isResponseBodyOptional && saysNo(data)) return { error: { status: BAD_REQUEST, data } };
  if (request.isResponseBodyOptional && typeof data === 'string') return { data: null };
  if (status === NOT_MODIFIED || (data === null && request.acceptsNotFound)) return { data };
  const read = parseResponseBody(request, data);
  return read === undefined ? unreadable('The answer has the wrong shape', request, status) : { data: read };
}

function readAnswer({ response: { ok, status }, text }: Answer, request: ApiRequest): Outcome {
  if (status === NOT_FOUND && request.acceptsNotFound) return { data: null };
  const isSuccess = ok || (status === NOT_MODIFIED && !!request.acceptsNotModified);
  let json: unknown;
  try {
    json = JSON.parse(text || 'null');
  } catch {
    if (!isSuccess) return { error: { status, data: text } };
    if (request.isResponseBodyOptional && !NOT_WORDS.test(text)) return { data: null };
    return unreadable('The answer is not JSON', request, status);
  }
  try {
    return readJson(json, status, isSuccess, request);
  } catch (mistake) {
    // The server has done its part, so this is reported as a fault of the app. To the customer it is one more failed call.
    reportOnce('answer_reader_failed', request, { status, error: placeOf(mistake) });
    return {
      error: isSuccess ? { status: 'PARSING_ERROR', error: 'Reading the answer failed' } : { status, data: text },
    };
  }
}

function headersOf(response: Response): Record<string, string> {
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    headers[name.toLowerCase()] = value;
  });
  return headers;
}

/** One HTTP exchange, with the base address, time-out and headers that the options ask for. It never rejects. */
export function createBaseQuery(settings: Settings, token: string | undefined, options: EndpointOptions) {
  const base = (options.canUseV3 && settings.isRemoteV3Enabled && settings.baseUrl_V3) || settings.baseUrl;
  const timeout = options.timeout || Number(settings.apiCallTimeout);

  return async (request: ApiRequest, signal: AbortSignal): Promise<Outcome> => {
    const url = buildUrl(base, request.url, request.params);
    const exchange = new AbortController();
    const stop = () => exchange.abort();
    let timer: ReturnType<typeof setTimeout> | undefined;
    signal.addEventListener('abort', stop);
    try {
      const headers = new Headers(request.headers);
      if (isBackEndUrl(request.url, settings)) await addHeaders(headers, settings, token);
      setHeaders(headers, options.headers);
      const body = encodeBody(request.body, headers);

      if (signal.aborted) stop();
      if (timeout > 0) timer = setTimeout(stop, timeout);
      const method = request.method ?? 'GET';
      const response = await fetchUncached(url, { method, headers, body, signal: exchange.signal });
      const meta = { request: { url }, response: { status: response.status, headers: headersOf(response) } };
      return { ...readAnswer({ response, text: await response.text() }, request), meta };
    } catch (failure) {
      const isGeneralTimeout = exchange.signal.aborted && !signal.aborted && !options.timeout;
      const status = isGeneralTimeout ? 'TIMEOUT_ERROR' : 'FETCH_ERROR';
      // A native failure's text may quote the address, and this text is logged.
      return { error: { status, error: String(failure).replace(url, urlForLog(url)) }, meta: { request: { url } } };
    } finally {
      clearTimeout(timer);
      signal.removeEventListener('abort', stop);
    }
  };
}
