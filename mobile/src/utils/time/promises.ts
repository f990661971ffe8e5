/** Does nothing, and resolves at once. The app never uses this. It is kept because `utils/index.ts` exports it. */
export const noopPromise = (): Promise<void> => Promise.resolve();

/** Resolves after this many milliseconds. Unlike the testing library's `waitFor`, doesn't check a condition. */
export const waitFor = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
