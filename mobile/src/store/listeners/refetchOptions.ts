/**
 * Options for a query that a listener starts: it always sends a request, and doesn't stay subscribed. By default, it
 * would stay subscribed forever, and the next call would get the cached response.
 */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/**
 * How old the home screen's content may be, in seconds, without being loaded again after a sign-in. The start and the
 * home screen may have just loaded it, and each load shows placeholders on home.
 */
export const CONTENT_REUSE_SECONDS = 3;
