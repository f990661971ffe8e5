/** A browser can't be asked for time. */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
