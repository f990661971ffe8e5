/** Does nothing, because a browser's `fetch` needs no timer. */
export const replaceFetch = (): void => undefined;
