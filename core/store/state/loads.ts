/** The load state of one API endpoint. Stays "loaded" during a refetch, so that screens don't show a loader again. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/**
 * The load state of each API endpoint, by the endpoint's name. For operations other than API calls, see
 * `OperationStates`. The extra key `token` is "failed" if the identity provider seems to be down.
 */
export type LoadsState = Partial<Record<string, LoadState>>;

export const loadsInitialState: LoadsState = {};
