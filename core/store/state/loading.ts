export type LoadingEntry = {
  /** True while the action runs. */
  status?: boolean;
  error?: unknown;
  meta?: unknown;
};

/** The keys are action types without their suffix, such as "location/changeLocation". */
export type LoadingState = Partial<Record<string, LoadingEntry>>;

export const loadingInitialState: LoadingState = {};
