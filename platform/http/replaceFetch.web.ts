/** Does nothing in browsers. Only React Native's `fetch` waits for a timer, which Android stops in the background. */
export const replaceFetch = (): void => undefined;
