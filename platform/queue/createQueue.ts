/** Runs async jobs one after the other, even if one fails. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run<Result>(job: () => Result | Promise<Result>): Promise<Result> {
      const result = last.then(job);
      last = result.catch(() => undefined);
      return result;
    },

    /** Resolves when the last job has ended or failed. */
    lastJob: () => last,
  };
}
