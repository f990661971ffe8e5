/**
 * Options to refetch data once, without a subscription. If the same request is already running, uses its response,
 * which can be stale.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/** The home screen's content counts as fresh for this many seconds. */
export const CONTENT_REUSE_SECONDS = 3;
