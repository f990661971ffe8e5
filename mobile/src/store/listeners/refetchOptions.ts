/** Without a subscription. If the same request is already running, its response is used, which may be outdated. */
export const REFETCH_ONCE = { subscribe: false, forceRefetch: true } as const;

/** When the home screen opens, it reuses content that was loaded less than this many seconds ago. */
export const CONTENT_REUSE_SECONDS = 3;
