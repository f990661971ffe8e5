/**
 * Options with which a listener refetches data. Shares a request that is in flight. Without `subscribe: false`, the
 * subscription would never end.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * The home screen's content isn't loaded again within this many seconds. Otherwise, each sign-in would load the same
 * content twice.
 */
export const CONTENT_REUSE_SECONDS = 3;
