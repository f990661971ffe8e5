/**
 * Options for a query that a listener starts. Otherwise, the query would stay subscribed forever, and the next call
 * would get the cached response.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * Content that is younger than these seconds isn't loaded again after a sign-in. The start and the home screen may have
 * just loaded it, and each load shows placeholders on home.
 */
export const CONTENT_REUSE_SECONDS = 3;
