export const noopPromise = (): Promise<void> => Promise.resolve();

export const waitFor = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
