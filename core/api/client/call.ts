import type { SerializedError } from '@reduxjs/toolkit';
import type { BaseQueryApi, RootState as CacheState, EndpointDefinitions } from '@reduxjs/toolkit/query';
import type { EReducerPath, ETagTypes } from '../../domain/enums/requestCache';
import { failedWithoutResponse } from '../../rules/errors/failureKind';
import { textAt } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import type { ApiRequest, CallError, Outcome, RequestFunction } from './request';

export type StoreAccess = Pick<BaseQueryApi, 'dispatch' | 'getState'>;

/** The request cache does not know the type of the store that it lives in. */
export const stateOf = ({ getState }: Pick<StoreAccess, 'getState'>) =>
  getState() as RootState & CacheState<EndpointDefinitions, ETagTypes, EReducerPath.api>;

/** What the store hands to every thunk. */
export type ThunkExtra = Pick<Call, 'saveState'>;

/** One that was given up changes nothing any more: its next `dispatch` ends it. */
export type Call = StoreAccess &
  Pick<BaseQueryApi, 'abort' | 'signal'> & {
    state: () => RootState;
    /** Ends when the present state is stored on the phone. */
    saveState: () => Promise<unknown>;
    /** Gives the outcome, whatever it is. */
    send: <Data>(request: ApiRequest) => Promise<Outcome<Data>>;
    /** Gives the answer's body; a failure ends the call with its error. */
    sendOrThrow: <Data>(request: ApiRequest) => Promise<Data>;
  };

/** Thrown to end a call with this error. */
export class CallFailure extends Error {
  readonly error: CallError;

  constructor(error: CallError) {
    super(`The call failed with ${error.status}`);
    this.error = error;
  }
}

export const customError = (data: unknown, error = ''): CallError => ({ status: 'CUSTOM_ERROR', data, error });

/** A network error that came before anything was sent. */
export const unsentError = (error: string): CallError => ({ status: 'FETCH_ERROR', error, isUnsent: true });

/** A refused token, of a call that was not even sent with it. */
export const unsentUnauthorizedError = (error: unknown): CallError => ({
  status: 401,
  data: '',
  error,
  isUnsent: true,
});

/** For what was not sent because a call that it needs has failed. Whoever shows it can still tell the reasons apart. */
export function unsentErrorDueTo(error: Partial<CallError>, reason: string): CallError {
  const { isSignedOut, isSignInUnconfirmed } = error;
  const status = failedWithoutResponse(error) ? 'FETCH_ERROR' : 'CUSTOM_ERROR';
  return { status, data: error, error: reason, isUnsent: true, isSignedOut, isSignInUnconfirmed };
}

/** The exception itself as an error, in a form that the store can hold. */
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

export function createCall(context: BaseQueryApi, baseQuery: Send): Call {
  const send = async <Data>(request: ApiRequest) => (await baseQuery(request)) as Outcome<Data>;
  return {
    ...context,
    dispatch(action: Parameters<StoreAccess['dispatch']>[0]) {
      if (context.signal.aborted) throw new CallFailure(unsentError('The call was given up'));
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

/** The `queryFn` of an endpoint that is more than one plain request. */
export function createQueryFn<Arg, Result>(
  steps: (arg: Arg, call: Call) => Result | Promise<Result>,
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

/** The error of a call that another call started. One that was aborted has no status. */
export const asCallError = (error: CallError | SerializedError | undefined): CallError =>
  error && 'status' in error ? error : exceptionAsError(error);
