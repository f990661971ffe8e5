/** Creates a queue that runs async jobs one after the other. If a job fails, the next one runs anyway. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run<Result>(job: () => Result | Promise<Result>): Promise<Result> {
      const result = last.then(job);
      last = result.catch(() => undefined);
      return result;
    },

    /**
     * Returns a promise that resolves after all jobs added so far. If a later call returns a different promise, new
     * jobs were added.
     */
    lastJob: () => last,
  };
}
