/**
 * Options to refetch data once, without a subscription. If the same request is already running, uses its response,
 * which can lack the latest changes.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/** When the home screen opens, it reuses content that was loaded less than this many seconds ago. */
export const CONTENT_REUSE_SECONDS = 3;
