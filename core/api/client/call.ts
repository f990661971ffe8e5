import type { SerializedError } from '@reduxjs/toolkit';
import type { BaseQueryApi, RootState as CacheState, EndpointDefinitions } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import { failedWithoutResponse } from '../../rules/errors/failureKind';
import { textAt } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import type { ApiRequest, CallError, Outcome, RequestFunction } from './request';

export type StoreAccess = Pick<BaseQueryApi, 'dispatch' | 'getState'>;

/** Typed, because RTK Query's own `getState` returns `unknown`. */
export const stateOf = ({ getState }: Pick<StoreAccess, 'getState'>) =>
  getState() as RootState & CacheState<EndpointDefinitions, ETagTypes, EReducerPath.api>;

export type ThunkExtra = Pick<Call, 'saveState'>;

/** A running call of an endpoint. After an abort, `dispatch` throws an error. */
export type Call = StoreAccess &
  Pick<BaseQueryApi, 'abort' | 'signal'> & {
    state: () => RootState;
    /** Saves the Redux state on the phone. Resolves even if the state can't be saved. */
    saveState: () => Promise<unknown>;
    send: <Data>(request: ApiRequest) => Promise<Outcome<Data>>;
    /** Resolves with the response body, or throws a `CallFailure`. */
    sendOrThrow: <Data>(request: ApiRequest) => Promise<Data>;
  };

/** `createQueryFn` catches this exception, so that the endpoint fails with its `error`. */
export class CallFailure extends Error {
  readonly error: CallError;

  constructor(error: CallError) {
    super(`The call failed with ${error.status}`);
    this.error = error;
  }
}

/** For a problem that the app itself has detected, such as an unusable response. */
export const customError = (data: unknown, error = ''): CallError => ({ status: 'CUSTOM_ERROR', data, error });

/** For a call that the app itself has stopped. `isUnsent` distinguishes this error from a real network error. */
export const unsentError = (error: string): CallError => ({ status: 'FETCH_ERROR', error, isUnsent: true });

/** For a request that wasn't sent, because the customer has no valid token. */
export const unsentUnauthorizedError = (error: unknown): CallError => ({
  status: 401,
  data: '',
  error,
  isUnsent: true,
});

/** For a request that wasn't sent because an earlier call failed. `data` contains the earlier call's error. */
export function unsentErrorDueTo(error: Partial<CallError>, reason: string): CallError {
  const { isSignedOut, isSignInUnconfirmed } = error;
  const status = failedWithoutResponse(error) ? 'FETCH_ERROR' : 'CUSTOM_ERROR';
  return { status, data: error, error: reason, isUnsent: true, isSignedOut, isSignInUnconfirmed };
}

/** Returns a plain object, because the Redux state must not contain class instances. */
export function exceptionAsError(exception: unknown): CallError {
  const text = (member: string) => textAt(exception, member);
  return {
    status: 'CUSTOM_ERROR',
    error: text('message'),
    name: text('name'),
    message: text('message'),
    code: text('code'),
  };
}

type Send = (request: ApiRequest) => ReturnType<RequestFunction>;

/** Usually, use `createQueryFn` instead, which also handles exceptions. */
export function createCall(context: BaseQueryApi, baseQuery: Send): Call {
  const send = async <Data>(request: ApiRequest) => (await baseQuery(request)) as Outcome<Data>;
  return {
    ...context,
    dispatch(action: Parameters<StoreAccess['dispatch']>[0]) {
      // An aborted call must not change the Redux state, for example after a sign-out.
      if (context.signal.aborted) throw new CallFailure(unsentError('The call was aborted'));
      return context.dispatch(action);
    },
    state: () => stateOf(context),
    saveState: async () => (context.extra as ThunkExtra | undefined)?.saveState(),
    send,
    async sendOrThrow<Data>(request: ApiRequest) {
      const outcome = await send<Data>(request);
      if (outcome.error) throw new CallFailure(outcome.error);
      return outcome.data;
    },
  };
}

/** For an endpoint that does more than send one request. To make it fail, throw a `CallFailure` in `steps`. */
export function createQueryFn<Arg, Result>(
  steps: (arg: Arg, call: Call) => Result | Promise<Result>,
  /** Returns the error for an exception in `steps` that isn't a `CallFailure`. */
  describeException: (exception: unknown) => CallError = exceptionAsError,
) {
  return async (arg: Arg, context: BaseQueryApi, _options: unknown, baseQuery: Send): Promise<Outcome<Result>> => {
    try {
      return { data: await steps(arg, createCall(context, baseQuery)) };
    } catch (failure) {
      return { error: failure instanceof CallFailure ? failure.error : describeException(failure) };
    }
  };
}

/** Adds a `status`, because the error of an aborted call has none. */
export const asCallError = (error: CallError | SerializedError | undefined): CallError =>
  error && 'status' in error ? error : exceptionAsError(error);
