/** Whether an operation is running, and the error if it has failed. */
export type LoadingEntry = {
  /** True from the operation's `_REQUEST` action until `_SUCCESS`, `_FAILURE` or `_CANCEL`. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/**
 * The states of operations, by action type without the suffix. For example, "location/changeLocation_REQUEST" changes
 * the entry "location/changeLocation".
 */
export type LoadingState = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: LoadingState = {};
