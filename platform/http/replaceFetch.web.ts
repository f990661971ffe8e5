/** A browser's own `fetch` needs no timer. */
export const replaceFetch = (): void => undefined;
