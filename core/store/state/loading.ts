export type LoadingEntry = {
  /** True from `_REQUEST` until `_SUCCESS`, `_FAILURE` or `_CANCEL`. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/** The keys are action types without their suffix, such as "location/changeLocation". */
export type LoadingState = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: LoadingState = {};
