import { createQueue } from '@corvane/platform';

/** One search runs at a time, so no stale response can win. Only the newest waiting search runs. */
export function createSearchQueue() {
  const queue = createQueue();
  let latest: unknown;

  return <Result>(search: (isLatest: () => boolean) => Result | Promise<Result>): Promise<Result | undefined> => {
    latest = search;
    const isLatest = () => latest === search;
    return queue.run(() => (isLatest() ? search(isLatest) : undefined));
  };
}
