/** Only runs the work, because a page can't ask a browser for background time. */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
