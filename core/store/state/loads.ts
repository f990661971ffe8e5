/** The load state of an endpoint. It stays "loaded" during a refetch, so that no screen shows a loader again. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/**
 * The load states by the name of the endpoint. They are reset at each sign-in and sign-out. The key `token` isn't an
 * endpoint: it is "failed" while the app can't renew the customer's token.
 */
export type LoadsState = Partial<Record<string, LoadState>>;

export const loadsInitialState: LoadsState = {};
