/**
 * Runs tasks one after another, and drops a waiting task when a newer one arrives. Every answer lands in the store,
 * so this is what keeps a slow answer from replacing a later one. Aborting would not do: it counts as a failure.
 */
export function createQueue() {
  let latest: unknown;
  let done: Promise<unknown> = Promise.resolve();

  return <Result>(task: (isLatest: () => boolean) => Result | Promise<Result>): Promise<Result | undefined> => {
    latest = task;
    const isLatest = () => latest === task;
    const run = async () => (isLatest() ? task(isLatest) : undefined);
    const result = done.then(run, run);
    done = result;
    return result;
  };
}
