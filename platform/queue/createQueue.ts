/**
 * Creates a queue that runs async jobs one after the other. If a job fails, only its own promise rejects, and the next
 * job runs.
 */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return {
    run<Result>(job: () => Result | Promise<Result>): Promise<Result> {
      const result = last.then(job);
      last = result.catch(() => undefined);
      return result;
    },

    /**
     * Returns a promise that resolves after the last job so far, even if that fails. If a later call returns another
     * promise, a job was added in between.
     */
    lastJob: () => last,
  };
}
