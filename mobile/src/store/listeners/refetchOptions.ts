/**
 * Options to refetch data once, without a subscription. While a request is running, the same request isn't sent again.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * The home screen's content counts as fresh for this many seconds. After a sign-in, two places request this content,
 * but it shouldn't be loaded twice.
 */
export const CONTENT_REUSE_SECONDS = 3;
