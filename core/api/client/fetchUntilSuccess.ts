import type { Outcome } from './request';

/** In milliseconds. */
export const DEFAULT_FETCH_TIMEOUT = 30_000;
/** The pause between two attempts, in milliseconds. */
export const THROTTLING_INTERVAL = 100;

/** Starts `call` at once, and repeats it until it succeeds. After `timeout`, resolves with a `FETCH_ERROR`. */
export function createFetchUntilSuccess<Data>(
  call: () => Promise<Outcome<Data>>,
  timeout = DEFAULT_FETCH_TIMEOUT,
  interval = THROTTLING_INTERVAL,
): Promise<Outcome<Data>> {
  return new Promise((settle) => {
    let nextAttempt: ReturnType<typeof setTimeout> | undefined;
    let isTimedOut = false;

    const limit = setTimeout(() => {
      isTimedOut = true;
      clearTimeout(nextAttempt);
      settle({ error: { status: 'FETCH_ERROR' } });
    }, timeout);

    async function attempt() {
      const outcome = await call().catch(() => undefined);
      if (outcome && !outcome.error) {
        clearTimeout(limit);
        settle({ data: outcome.data });
      } else if (!isTimedOut) {
        nextAttempt = setTimeout(attempt, interval);
      }
    }
    void attempt();
  });
}
