export type LoadingEntry = {
  /** True while the action runs. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/** By the action type without its suffix, such as "location/changeLocation". */
export type LoadingState = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: LoadingState = {};
