/** For a query that a listener starts: otherwise it stays subscribed for ever, and the cache answers the next call. */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * The start-up, a sign-in and home each load the content, at nearly the same time. A second load would only turn home into
 * placeholders again.
 */
export const CONTENT_REUSE_SECONDS = 3;
