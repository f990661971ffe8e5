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
type TextResponse = { response: Response; text: string };

const NOT_MODIFIED = 304;
const BAD_REQUEST = 400;
const NOT_FOUND = 404;
/** Content that editors have written. `readJson` removes its HTML. */
const EDITORIAL_URL = /^\/(contentful|guestRewards)/;
const HTML_OR_JSON_START = /^\s*[<{[]/;

function encodeBody(body: unknown, headers: Headers): FormData | string | undefined {
  // `fetch` must set the `Content-Type` of form data, because this header contains a generated boundary.
  if (body === undefined || body instanceof FormData) return body;
  if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json');
  return JSON.stringify(body);
}

const reportedEvents = new Set<string>();

/** Logs an event once for each method and URL. `details` must not contain the response body, which may be private. */
function reportOnce(eventName: string, { method = 'GET', url }: ApiRequest, details: object) {
  const endpoint = `${method} ${urlForLog(url)}`;
  if (reportedEvents.has(`${eventName} ${endpoint}`)) return;
  reportedEvents.add(`${eventName} ${endpoint}`);
  void logger({ level: LogLevel.ERROR, eventName, params: { url: endpoint, ...details } });
}

function failToParse(reason: string, request: ApiRequest, status: number): Outcome {
  reportOnce('unreadable_answer', request, { status, reason });
  return { error: { status: 'PARSING_ERROR', error: reason } };
}

/** Leaves out the message, because it may quote the customer's data from the response. */
const withoutMessage = (exception: unknown) => ({
  name: textAt(exception, 'name'),
  stack: textAt(exception, 'stack')?.replace(textAt(exception, 'message') ?? '', ''),
});

/** Some servers report a failure in the body, but send the status 200. */
const reportsFailure = (body: unknown): boolean =>
  fieldAt(body, 'success') === false || !isEmptyRecord(Object(fieldAt(body, 'errors')));

function readJson(data: unknown, status: number, isSuccess: boolean, request: ApiRequest): Outcome {
  if (EDITORIAL_URL.test(request.url)) {
    // Keep empty strings: an empty `showOnlyForAuthenticatedUsers`, for example, shows a tile to all customers.
    dropNullMembers(data);
    removeHtml(data);
  } else dropEmptyMembers(data);
  if (!isSuccess) return { error: { status, data: parseErrorBody(request, data) } };
  if (request.isFailure?.(data)) return { error: { status: 'CUSTOM_ERROR', data } };
  if (request.isResponseBodyOptional && reportsFailure(data)) return { error: { status: BAD_REQUEST, data } };
  if (request.isResponseBodyOptional && typeof data === 'string') return { data: null };
  if (status === NOT_MODIFIED || (data === null && request.acceptsNotFound)) return { data };
  const parsed = parseResponseBody(request, data);
  return parsed === undefined ? failToParse('The body has an unexpected form', request, status) : { data: parsed };
}

function readResponse({ response: { ok, status }, text }: TextResponse, request: ApiRequest): Outcome {
  if (status === NOT_FOUND && request.acceptsNotFound) return { data: null };
  const isSuccess = ok || (status === NOT_MODIFIED && !!request.acceptsNotModified);
  let json: unknown;
  try {
    json = JSON.parse(text || 'null');
  } catch {
    if (!isSuccess) return { error: { status, data: text } };
    // The app doesn't need this body, but reject HTML, because it may be a Wi-Fi login page.
    if (request.isResponseBodyOptional && !HTML_OR_JSON_START.test(text)) return { data: null };
    return failToParse('The body is not JSON', request, status);
  }
  try {
    return readJson(json, status, isSuccess, request);
  } catch (exception) {
    // An exception in a parser is a bug in the app, so report it.
    reportOnce('answer_reader_failed', request, { status, error: withoutMessage(exception) });
    return {
      error: isSuccess ? { status: 'PARSING_ERROR', error: 'The parser has thrown' } : { status, data: text },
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

/** Sends one HTTP request. RTK Query's `baseQuery` is `createRequestFunction`, which adds tokens and retries. */
export function createBaseQuery(settings: Settings, token: string | undefined, options: EndpointOptions) {
  const base = (options.canUseV3 && settings.isRemoteV3Enabled && settings.baseUrl_V3) || settings.baseUrl;
  const timeout = options.timeout || Number(settings.apiCallTimeout);

  return async (request: ApiRequest, signal: AbortSignal): Promise<Outcome> => {
    const url = buildUrl(base, request.url, request.params);
    const controller = new AbortController();
    const abort = () => controller.abort();
    let timer: ReturnType<typeof setTimeout> | undefined;
    signal.addEventListener('abort', abort);
    try {
      const headers = new Headers(request.headers);
      if (isBackEndUrl(request.url, settings)) await addHeaders(headers, settings, token);
      setHeaders(headers, options.headers);
      const body = encodeBody(request.body, headers);

      if (signal.aborted) abort();
      if (timeout > 0) timer = setTimeout(abort, timeout);
      const method = request.method ?? 'GET';
      const response = await fetchUncached(url, { method, headers, body, signal: controller.signal });
      const meta = { request: { url }, response: { status: response.status, headers: headersOf(response) } };
      return { ...readResponse({ response, text: await response.text() }, request), meta };
    } catch (failure) {
      const isGeneralTimeout = controller.signal.aborted && !signal.aborted && !options.timeout;
      const status = isGeneralTimeout ? 'TIMEOUT_ERROR' : 'FETCH_ERROR';
      // The error message can contain the URL. Remove the URL's private data, because the app may log the message.
      return { error: { status, error: String(failure).replace(url, urlForLog(url)) }, meta: { request: { url } } };
    } finally {
      clearTimeout(timer);
      signal.removeEventListener('abort', abort);
    }
  };
}
