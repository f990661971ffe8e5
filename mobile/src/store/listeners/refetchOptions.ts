/**
 * Options for a query that a listener starts. It ignores the cached response, but shares a request that is already in
 * flight. It doesn't stay subscribed: by default, the subscription would never end.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * If the home screen's content was loaded less than this many seconds ago, it isn't loaded again. After a sign-in, it
 * is requested in two places, and each load would show placeholders on home.
 */
export const CONTENT_REUSE_SECONDS = 3;
