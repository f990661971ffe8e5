/** A list that is loaded again stays "loaded" until that has failed, so that no screen falls back to a loader. */
export type LoadState = 'loading' | 'failed' | 'loaded';

/** By the endpoint's name; `token` is that of the signed-in customer. One without an entry has not been asked yet. */
export type LoadsState = Partial<Record<string, LoadState>>;

export const loadsInitialState: LoadsState = {};
