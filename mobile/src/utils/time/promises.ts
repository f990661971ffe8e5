/** Unused. */
export const noopPromise = (): Promise<void> => Promise.resolve();

/** Unlike the testing library's `waitFor`, doesn't check a condition. */
export const waitFor = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
