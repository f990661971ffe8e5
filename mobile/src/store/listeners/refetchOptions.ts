/**
 * Options for refetching data once, unless the same request is already in flight. Without `subscribe: false`, you would
 * have to unsubscribe.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * The home screen's content counts as fresh for this many seconds. Otherwise, a sign-in could load the same content
 * twice.
 */
export const CONTENT_REUSE_SECONDS = 3;
