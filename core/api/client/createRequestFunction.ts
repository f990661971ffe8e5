import type { IdentityClient } from '@corvane/platform';
import type { BaseQueryApi } from '@reduxjs/toolkit/query';
import type { CoreConfig } from '../../CoreConfig';
import { getCurrentTimeInSeconds } from '../../rules/time/compareTimes';
import { isLoggedIn } from '../../select/user';
import { saveLastSuccessfulTokenRetrievalTimeStamp } from '../../store/actions/auth';
import { getToken } from '../auth/credentials';
import { stateOf, unsentUnauthorizedError } from './call';
import { createBackEndCheck } from './createBackEndCheck';
import { createBaseQuery } from './createBaseQuery';
import { RemoteConfigService } from './remoteConfigGate';
import type { ApiRequest, EndpointOptions, Outcome, RequestFunction } from './request';
import { throttle } from './throttle';
import { hasDotSegment, isBackEndUrl, urlForLog, withoutQuery } from './urls';
import { withRetries } from './withRetries';

const UNAUTHORIZED = 401;
const FORBIDDEN = 403;
const TOKEN_TIME_WINDOW_MS = 5000;
const SIGN_OUT_WINDOW_MS = 3000;

/** Creates the function that sends the requests of all endpoints, and handles tokens, captchas and retries. */
export function createRequestFunction(
  config: CoreConfig,
  identity: IdentityClient,
  onTokenRejectedTwice: (context: BaseQueryApi, outcome: Outcome) => unknown,
): RequestFunction {
  const isBackEndReachable = createBackEndCheck(config);
  const signOut = throttle(SIGN_OUT_WINDOW_MS, onTokenRejectedTwice);
  const saveTokenTime = throttle(TOKEN_TIME_WINDOW_MS, ({ dispatch }: BaseQueryApi) => {
    const lastSuccessfulTokenRetrievalTimeStamp = getCurrentTimeInSeconds();
    dispatch(saveLastSuccessfulTokenRetrievalTimeStamp({ lastSuccessfulTokenRetrievalTimeStamp }));
  });

  function report({ data, error, meta }: Outcome): void {
    try {
      config.logOnResponse?.(data ?? error?.data ?? {}, meta?.response?.status ?? 200, urlForLog(meta?.request?.url));
    } catch {
      // A failing log must not fail the request.
    }
  }

  async function attempt(
    request: ApiRequest,
    context: BaseQueryApi,
    options: EndpointOptions,
    rejectedToken?: string,
  ): Promise<{ outcome: Outcome; token?: string }> {
    const needsToken = options.needAuthToken !== false && isBackEndUrl(request.url, config);
    const { token, error } = needsToken ? await getToken(identity, context, isBackEndReachable, rejectedToken) : {};
    if (error) return { outcome: { error } };
    if (request.requiresSignIn && !token) {
      return { outcome: { error: unsentUnauthorizedError('The customer is signed out') } };
    }
    if (token) saveTokenTime(context);
    const isRemoteV3Enabled = await RemoteConfigService.getIsV3Enabled();
    const outcome = await createBaseQuery({ ...config, isRemoteV3Enabled }, token, options)(request, context.signal);
    report(outcome);
    return { outcome, token };
  }

  async function solvesChallenge({ error, meta }: Outcome): Promise<boolean> {
    const fullUrl = meta?.request?.url ?? '';
    const url = isBackEndUrl(fullUrl, config) ? fullUrl : withoutQuery(fullUrl);
    return (await config.processCaptcha?.(error?.data ?? {}, FORBIDDEN, url).catch(() => undefined)) === 'solved';
  }

  return withRetries(config, async (request, context, endpointOptions) => {
    if (hasDotSegment(request.url)) return { error: { status: 'CUSTOM_ERROR', error: 'Invalid path segment' } };

    // Another call may sign the member out before the response comes.
    const isByMember = request.requiresSignIn || isLoggedIn(stateOf(context));
    const options = request.options ?? endpointOptions;
    let { outcome, token } = await attempt(request, context, options);
    if (outcome.error?.status === FORBIDDEN && (await solvesChallenge(outcome))) {
      ({ outcome, token } = await attempt(request, context, options));
    }
    const hasOwnToken = new Headers(request.headers).has('Authorization');
    if (outcome.error?.status !== UNAUTHORIZED || hasOwnToken) return outcome;

    // The back end may reject a token before it expires. So retry with a new token.
    ({ outcome } = await attempt(request, context, options, token));
    if (outcome.error?.status !== UNAUTHORIZED) return outcome;
    if (isByMember) outcome.error.isSignedOut = true;
    signOut(context, outcome);
    return outcome;
  });
}
