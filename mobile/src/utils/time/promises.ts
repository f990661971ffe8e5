/** Does nothing, and resolves at once. */
export const noopPromise = (): Promise<void> => Promise.resolve();

/** Resolves after this many milliseconds. */
export const waitFor = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
