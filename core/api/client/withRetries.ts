import { appState } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { errorCodesToIgnore } from '../../domain/constants/requests';
import { GeolocationErrorData } from '../../domain/enums/errors';
import type { ApiError } from '../../domain/records/apiError';
import { isUnanswered } from '../../rules/errors/isUnanswered';
import { isLongAgo } from '../../rules/time/isLongAgo';
import { pause, pauseWhileOpen } from './pause';
import type { ApiRequest, EndpointOptions, RequestFunction } from './request';

const DEFAULT_RETRIES = 3;

/** An iPhone wakes the app just before it tells that the customer is back. */
const RETURN_TAKES_MS = 1000;

function configuredRetries({ apiCallRetries }: CoreConfig): number {
  const retries = Number.parseInt(String(apiCallRetries), 10);
  return Number.isNaN(retries) ? DEFAULT_RETRIES : retries;
}

function isWorthRepeating({ status, data, isUnsent }: ApiError, { allowRetries = false }: EndpointOptions): boolean {
  if (data === GeolocationErrorData.RESTRICTED_GEO_ERROR) return false;
  if (typeof status === 'number') return status !== 0 && !errorCodesToIgnore.includes(status);
  return status === 'FETCH_ERROR' ? allowRetries && !isUnsent : status !== 'CUSTOM_ERROR';
}

const onlyReads = ({ method = 'GET' }: ApiRequest) => method === 'GET';

/** Whether an unanswered call can be made again. Otherwise it may have arrived, or buy what nobody wants any more. */
const isHarmless = (request: ApiRequest, { isUnsent }: ApiError, startedAt: number) =>
  onlyReads(request) || request.changesNothing || (isUnsent && !isLongAgo(startedAt));

/** Repeats a failed pass after waits of one, two, three… times the configured delay. */
export function withRetries(config: CoreConfig, pass: RequestFunction): RequestFunction {
  const retries = configuredRetries(config);
  const delay = Number(config.apiCallDelay) || 0;
  let returns = 0;
  appState.onChange((name) => {
    if (name === 'active') returns++;
  });

  return async (request, context, declared = {}) => {
    const limit = Math.min(retries, declared.maxRetries ?? retries);
    const startedAt = Date.now();
    for (let failures = 1; ; failures++) {
      const returnsBefore = returns;
      const outcome = await pass(request, context, declared);
      if (outcome.error && isUnanswered(outcome.error)) {
        if (appState.current() !== 'active') await pauseWhileOpen(RETURN_TAKES_MS);
        // A phone that falls asleep loses its connections. What fails so comes too late for the screens' own next try.
        const wasAsleep = returns > returnsBefore && !context.signal.aborted;
        if (wasAsleep && isHarmless(request, outcome.error, startedAt)) continue;
      }
      if (!outcome.error || failures > limit || !isWorthRepeating(outcome.error, declared)) return outcome;
      // What is only read can wait until somebody looks at it.
      await (onlyReads(request) ? pause : pauseWhileOpen)(failures * delay);
      if (context.signal.aborted) return outcome;
    }
  };
}
