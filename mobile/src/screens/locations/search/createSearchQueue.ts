import { createQueue } from '@corvane/platform';

/**
 * Runs searches one after another, and drops a waiting one when a newer one arrives. Every answer lands in the store, so
 * this is what keeps a slow answer from replacing a later one. Aborting would not do: it counts as a failure.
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
