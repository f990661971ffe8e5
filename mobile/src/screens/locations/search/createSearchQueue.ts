import { createQueue } from '@corvane/platform';

/**
 * Creates a queue that runs one search at a time, so that stale responses can't replace newer ones. Only the newest
 * waiting search runs.
 */
export function createSearchQueue() {
  const queue = createQueue();
  let latest: unknown;

  return <Result>(search: (isLatest: () => boolean) => Result | Promise<Result>): Promise<Result | undefined> => {
    latest = search;
    const isLatest = () => latest === search;
    return queue.run(() => (isLatest() ? search(isLatest) : undefined));
  };
}
