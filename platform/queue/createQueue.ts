/** Creates a queue that runs async jobs one after the other. If a job fails, the next one runs anyway. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run<Result>(job: () => Result | Promise<Result>): Promise<Result> {
      const result = last.then(job);
      last = result.catch(() => undefined);
      return result;
    },

    /** Returns a promise that resolves when the last job has ended or failed. */
    lastJob: () => last,
  };
}
