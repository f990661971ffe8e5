/** Stays "loaded" during a refetch, so that screens don't show a loader again. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/** By the endpoint's name. The extra key `token` is "failed" if the identity provider seems to be down. */
export type LoadsState = Partial<Record<string, LoadState>>;

export const loadsInitialState: LoadsState = {};
