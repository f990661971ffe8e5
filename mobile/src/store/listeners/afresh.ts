/** For a query that a listener starts: otherwise it stays subscribed for ever, and the cache answers the next call. */
export const AFRESH = { subscribe: false, forceRefetch: true } as const;
