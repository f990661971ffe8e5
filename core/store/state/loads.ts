/** The load state of an endpoint. It stays "loaded" during a refetch, so that no screen shows a loader again. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/**
 * The load state of each endpoint, by the endpoint's name. The extra key `token` is "failed" while the identity
 * provider is down.
 */
export type LoadsState = Partial<Record<string, LoadState>>;

/** The initial state: no endpoint has loaded anything yet. */
export const loadsInitialState: LoadsState = {};
