/**
 * Only runs the work. On iPhones, `keepRunning` also asks for more time in the background, which isn't possible in
 * browsers.
 */
export const keepRunning = <Result>(work: () => Promise<Result>): Promise<Result> => work();
