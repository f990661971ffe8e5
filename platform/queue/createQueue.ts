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
     * Resolves when all jobs so far have ended or failed. To notice later jobs, call this again and compare the
     * promises.
     */
    lastJob: () => last,
  };
}
