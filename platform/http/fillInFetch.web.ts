/** A browser's own `fetch` needs no timer. */
export const fillInFetch = (): void => undefined;
