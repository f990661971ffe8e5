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
     * Returns a promise that resolves when all jobs so far have ended, even if one fails. To find out later whether
     * another job was added, call this again: it then returns a different promise.
     */
    lastJob: () => last,
  };
}
