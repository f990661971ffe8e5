/** Browsers offer no extra time. */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
