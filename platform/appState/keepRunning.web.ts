/**
 * Calls `work` and returns its result. On iPhones, `keepRunning` also asks for more time in the background, which
 * browsers don't offer.
 */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
