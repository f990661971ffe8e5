/** Only runs `work`, because browsers give a page in the background no extra time. */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
