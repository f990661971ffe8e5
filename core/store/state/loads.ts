/** The load state of an endpoint. It stays "loaded" during a refetch, so that no screen shows a loader again. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/**
 * The load states by the name of the endpoint. `token` is the state of the signed-in customer's token. An endpoint
 * without an entry hasn't been called yet.
 */
export type LoadsState = Partial<Record<string, LoadState>>;

export const loadsInitialState: LoadsState = {};
