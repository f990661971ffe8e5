export type LoadingEntry = {
  /** True from the operation's `_REQUEST` action until `_SUCCESS`, `_FAILURE` or `_CANCEL`. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/** By the operation's name. For API endpoints, use `LoadsState`. */
export type OperationStates = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: OperationStates = {};
