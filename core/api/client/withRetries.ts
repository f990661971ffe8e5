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

const ACTIVE_EVENT_DELAY_MS = 1000;

/** If a server asks for a longer pause (`Retry-After`), the call fails, because a customer may be waiting. */
const LONGEST_PAUSE_MS = 10_000;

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

function retryAfterMs({ error, meta }: Outcome): number {
  const header = meta?.response?.headers['retry-after'];
  const ms = header && /^\d+$/.test(header) ? Number(header) * 1000 : Date.parse(header ?? '') - Date.now();
  if (ms > 0) return ms;
  // If a 429 names no pause, don't retry (`Infinity`), because a retry could be too early. CORS can hide `Retry-After`.
  return error?.status === TOO_MANY_REQUESTS ? Number.POSITIVE_INFINITY : 0;
}

const isGet = ({ method = 'GET' }: ApiRequest) => method === 'GET';

/** True if sending the request again can't cause an unexpected change, such as a second purchase. */
const canBeSentAgain = (request: ApiRequest, { isUnsent }: ApiError, startedAt: number) =>
  isGet(request) || request.isSafeToResend || (isUnsent && !isTooLateToSend(startedAt));

export function withRetries(config: CoreConfig, sendRequest: RequestFunction): RequestFunction {
  const configuredMaxRetries = configuredRetries(config);
  const delay = Number(config.apiCallDelay) || 0;
  /** When each endpoint was last found to be down. */
  const outages = new Map<string, number>();
  const isDown = (endpoint: string) =>
    Math.abs(Date.now() - (outages.get(endpoint) ?? Number.NEGATIVE_INFINITY)) < OUTAGE_MS;
  /** How often the app has become active. If this changes during a request, the phone may have slept. */
  let activations = 0;
  appState.onChange((name) => {
    if (name === 'active') activations++;
  });

  return async (request, context, options = {}) => {
    // While an endpoint is down, the retries of all phones would keep it down. `wasAsleep` below is an exception.
    const hasNoRetries = request.mustNotRetry || isDown(context.endpoint);
    const maxRetries = hasNoRetries ? 0 : Math.min(configuredMaxRetries, options.maxRetries ?? configuredMaxRetries);
    const startedAt = Date.now();
    for (let failures = 1; ; failures++) {
      const activationsBefore = activations;
      const outcome = await sendRequest(request, context, options);
      const { error } = outcome;
      if (!error) {
        outages.delete(context.endpoint);
        return outcome;
      }

      if (failedWithoutResponse(error)) {
        // On iPhones, a request can fail just before the app becomes active, so `activations` may not be up to date.
        if (appState.current() !== 'active') await pauseWhileOpen(ACTIVE_EVENT_DELAY_MS);
        // The phone's sleep can break the connection, so send the request again if that is safe.
        const wasAsleep = activations > activationsBefore && !context.signal.aborted;
        if (wasAsleep && canBeSentAgain(request, error, startedAt)) continue;
      }
      if (!isWorthRetrying(error, options)) return outcome;

      const wait = Math.max(withJitter(failures * delay), retryAfterMs(outcome));
      if (failures > maxRetries || wait > LONGEST_PAUSE_MS) {
        // Don't count the endpoint as down if no response came, because the phone's own connection may be down.
        if (!failedWithoutResponse(error)) outages.set(context.endpoint, Date.now());
        return outcome;
      }
      // A payment's POST must continue while the phone is locked. On Android, `pause` would wait for the customer.
      await (isGet(request) ? pause : pauseWhileOpen)(wait);
      if (context.signal.aborted) return outcome;
    }
  };
}
