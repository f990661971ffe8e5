import { createQueue } from '@corvane/platform';

/**
 * Creates a queue that runs searches one after the other, and skips a waiting search when a newer one is added. Each
 * response is written to the Redux store, so a stale response must never arrive after a newer one.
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
