/** Whether an operation is running, and the error if it has failed. */
export type LoadingEntry = {
  /** True from the operation's `_REQUEST` action until `_SUCCESS`, `_FAILURE` or `_CANCEL`. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/**
 * Tells for each operation whether it is running or has failed. The action "location/changeLocation_REQUEST" updates
 * the entry "location/changeLocation".
 */
export type LoadingState = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: LoadingState = {};
