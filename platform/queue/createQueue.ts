/** Runs one job after the other. One that fails rejects for its own caller, and the next one runs all the same. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run<Result>(job: () => Result | Promise<Result>): Promise<Result> {
      const result = last.then(job);
      last = result.catch(() => undefined);
      return result;
    },

    /** Resolves when the present last job has ended, even if it fails. Each new job brings another promise. */
    lastJob: () => last,
  };
}
