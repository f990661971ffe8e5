/** Runs the work. A page can't ask a browser for more time in the background. */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
