import { appState } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { errorCodesToIgnore } from '../../domain/constants/requests';
import { GeolocationErrorData } from '../../domain/enums/errors';
import type { ApiError } from '../../domain/records/apiError';
import { failedWithoutResponse } from '../../rules/errors/failureKind';
import { isTooLateToSend } from '../../rules/time/tooLate';
import { pause, pauseWhileOpen, withJitter } from './pause';
import type { ApiRequest, EndpointOptions, Outcome, RequestFunction } from './request';

const DEFAULT_RETRIES = 3;

/**
 * How long a failed request waits for the event that the app is active again, which shows that the phone has slept.
 * iPhones run the app's code slightly before they send this event.
 */
const ACTIVE_EVENT_DELAY_MS = 1000;

/**
 * The longest pause before a retry. If a server asks for more (`Retry-After`), the call fails, because a customer may
 * be waiting.
 */
const LONGEST_PAUSE_MS = 10_000;

/** How long an endpoint counts as down after an error response: see `withRetries`. */
const OUTAGE_MS = 5 * 60_000;

const TOO_MANY_REQUESTS = 429;

function configuredRetries({ apiCallRetries }: CoreConfig): number {
  const retries = Number.parseInt(String(apiCallRetries), 10);
  return Number.isNaN(retries) ? DEFAULT_RETRIES : retries;
}

function isWorthRetrying({ status, data, isUnsent }: ApiError, { allowRetries = false }: EndpointOptions): boolean {
  if (data === GeolocationErrorData.RESTRICTED_GEO_ERROR) return false;
  if (typeof status === 'number') return status !== 0 && !errorCodesToIgnore.includes(status);
  return status === 'FETCH_ERROR' ? allowRetries && !isUnsent : status !== 'CUSTOM_ERROR';
}

/**
 * Returns the pause that the server asks for in `Retry-After`, in milliseconds. Browsers hide this header unless the
 * server allows it by CORS. So a 429 without the header returns `Infinity`: no retry.
 */
function retryAfterMs({ error, meta }: Outcome): number {
  const header = meta?.response?.headers['retry-after'];
  const ms = header && /^\d+$/.test(header) ? Number(header) * 1000 : Date.parse(header ?? '') - Date.now();
  if (ms > 0) return ms;
  return error?.status === TOO_MANY_REQUESTS ? Number.POSITIVE_INFINITY : 0;
}

const isGet = ({ method = 'GET' }: ApiRequest) => method === 'GET';

/**
 * True if the request can safely be sent again: it changes nothing, or it was never sent and is at most 30 minutes old.
 */
const canBeSentAgain = (request: ApiRequest, { isUnsent }: ApiError, startedAt: number) =>
  isGet(request) || request.isSafeToResend || (isUnsent && !isTooLateToSend(startedAt));

/**
 * Retries failed requests, after pauses that grow with each failure. If the last attempt gets an error response, such
 * as a 503, the endpoint counts as down for some minutes. Error responses aren't retried then, because the retries of
 * all phones together would keep the service down.
 */
export function withRetries(config: CoreConfig, sendRequest: RequestFunction): RequestFunction {
  const configuredMaxRetries = configuredRetries(config);
  const delay = Number(config.apiCallDelay) || 0;
  /** When each endpoint was last found to be down. */
  const outages = new Map<string, number>();
  const isDown = (endpoint: string) =>
    Math.abs(Date.now() - (outages.get(endpoint) ?? Number.NEGATIVE_INFINITY)) < OUTAGE_MS;
  /** How often the customer has come back to the app. */
  let returns = 0;
  appState.onChange((name) => {
    if (name === 'active') returns++;
  });

  return async (request, context, options = {}) => {
    const hasNoRetries = request.mustNotRetry || isDown(context.endpoint);
    const maxRetries = hasNoRetries ? 0 : Math.min(configuredMaxRetries, options.maxRetries ?? configuredMaxRetries);
    const startedAt = Date.now();
    for (let failures = 1; ; failures++) {
      const returnsBefore = returns;
      const outcome = await sendRequest(request, context, options);
      const { error } = outcome;
      if (!error) {
        outages.delete(context.endpoint);
        return outcome;
      }

      if (failedWithoutResponse(error)) {
        if (appState.current() !== 'active') await pauseWhileOpen(ACTIVE_EVENT_DELAY_MS);
        // If the phone has slept, the connection was lost, so send the request again at once. A screen can't do this:
        // it refetches when the customer comes back, but this request fails only after that.
        const wasAsleep = returns > returnsBefore && !context.signal.aborted;
        if (wasAsleep && canBeSentAgain(request, error, startedAt)) continue;
      }
      if (!isWorthRetrying(error, options)) return outcome;

      const wait = Math.max(withJitter(failures * delay), retryAfterMs(outcome));
      if (failures > maxRetries || wait > LONGEST_PAUSE_MS) {
        // Don't count the endpoint as down if no response came, because the phone's own connection may be down.
        if (!failedWithoutResponse(error)) outages.set(context.endpoint, Date.now());
        return outcome;
      }
      // Android stops timers while the app is in the background, so `pause` can last until the customer comes back.
      // That is fine for a GET. Other requests, such as a payment, must not wait so long. So they use `pauseWhileOpen`,
      // which ends when an Android app goes to the background.
      await (isGet(request) ? pause : pauseWhileOpen)(wait);
      if (context.signal.aborted) return outcome;
    }
  };
}
