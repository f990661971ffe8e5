/** Whether an operation is running, and the error if it has failed. */
export type LoadingEntry = {
  /** True from the operation's `_REQUEST` action until `_SUCCESS`, `_FAILURE` or `_CANCEL`. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/**
 * Which operations are running or have failed, by name, such as "location/changeLocation". For API endpoints, use
 * `LoadsState`.
 */
export type OperationStates = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: OperationStates = {};
