/** Only phones need another `fetch`. */
export const replaceFetch = (): void => undefined;
