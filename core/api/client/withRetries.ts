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

/** An iPhone wakes the app just before it tells that the customer is back. */
const RETURN_TAKES_MS = 1000;

/** Nobody watches a loader for longer than this until a server lets itself be asked again. */
const LONGEST_PAUSE_MS = 10_000;

/** For this long, a call that has failed in spite of its repeats says that the service is down. */
const OUTAGE_MS = 5 * 60_000;

const TOO_MANY_REQUESTS = 429;

function configuredRetries({ apiCallRetries }: CoreConfig): number {
  const retries = Number.parseInt(String(apiCallRetries), 10);
  return Number.isNaN(retries) ? DEFAULT_RETRIES : retries;
}

function isWorthRepeating({ status, data, isUnsent }: ApiError, { allowRetries = false }: EndpointOptions): boolean {
  if (data === GeolocationErrorData.RESTRICTED_GEO_ERROR) return false;
  if (typeof status === 'number') return status !== 0 && !errorCodesToIgnore.includes(status);
  return status === 'FETCH_ERROR' ? allowRetries && !isUnsent : status !== 'CUSTOM_ERROR';
}

/** How long the server wants to be left alone. Browsers hide that from the app, unless the server allows them to tell. */
function askedPause({ error, meta }: Outcome): number {
  const text = meta?.response?.headers['retry-after'];
  const ms = text && /^\d+$/.test(text) ? Number(text) * 1000 : Date.parse(text ?? '') - Date.now();
  if (ms > 0) return ms;
  return error?.status === TOO_MANY_REQUESTS ? Number.POSITIVE_INFINITY : 0;
}

const onlyReads = ({ method = 'GET' }: ApiRequest) => method === 'GET';

/** Whether an unanswered call can be made again. Otherwise it may have arrived, or buy what nobody wants any more. */
const isHarmless = (request: ApiRequest, { isUnsent }: ApiError, startedAt: number) =>
  onlyReads(request) || request.isSafeToResend || (isUnsent && !isTooLateToSend(startedAt));

/**
 * Repeats a failed pass after waits of about one, two, three… times the configured delay. While a service is down, its calls
 * are not repeated: those of all phones together would keep it down.
 */
export function withRetries(config: CoreConfig, pass: RequestFunction): RequestFunction {
  const retries = configuredRetries(config);
  const delay = Number(config.apiCallDelay) || 0;
  /** When each endpoint's service was last seen to be down. */
  const outages = new Map<string, number>();
  const isDown = (endpoint: string) =>
    Math.abs(Date.now() - (outages.get(endpoint) ?? Number.NEGATIVE_INFINITY)) < OUTAGE_MS;
  let returns = 0;
  appState.onChange((name) => {
    if (name === 'active') returns++;
  });

  return async (request, context, declared = {}) => {
    const isSentOnce = request.mustNotRetry || isDown(context.endpoint);
    const limit = isSentOnce ? 0 : Math.min(retries, declared.maxRetries ?? retries);
    const startedAt = Date.now();
    for (let failures = 1; ; failures++) {
      const returnsBefore = returns;
      const outcome = await pass(request, context, declared);
      if (outcome.error && failedWithoutResponse(outcome.error)) {
        if (appState.current() !== 'active') await pauseWhileOpen(RETURN_TAKES_MS);
        // A phone that falls asleep loses its connections. What fails so comes too late for the screens' own next try.
        const wasAsleep = returns > returnsBefore && !context.signal.aborted;
        if (wasAsleep && isHarmless(request, outcome.error, startedAt)) continue;
      }
      if (!outcome.error) outages.delete(context.endpoint);
      if (!outcome.error || !isWorthRepeating(outcome.error, declared)) return outcome;
      const wait = Math.max(withJitter(failures * delay), askedPause(outcome));
      if (failures > limit || wait > LONGEST_PAUSE_MS) {
        // Without an answer, it may be the phone's network that is down, and that may be back at any moment.
        if (!failedWithoutResponse(outcome.error)) outages.set(context.endpoint, Date.now());
        return outcome;
      }
      // What is only read can wait until somebody looks at it.
      await (onlyReads(request) ? pause : pauseWhileOpen)(wait);
      if (context.signal.aborted) return outcome;
    }
  };
}
