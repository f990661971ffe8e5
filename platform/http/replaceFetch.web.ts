/**
 * Does nothing in browsers. On phones, replaces React Native's `fetch`, which doesn't resolve while an Android app is
 * in the background.
 */
export const replaceFetch = (): void => undefined;
