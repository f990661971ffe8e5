export type Clock = ReturnType<typeof createClock>;

/**
 * Returns a clock. Without `start`, it runs with the real time. `start`, `set` and `advance` stop it, until `run` is
 * called.
 */
export function createClock(start?: string | number) {
  let fixedAt = start === undefined ? undefined : new Date(start).getTime();
  let aheadBy = 0;
  const now = (): number => fixedAt ?? Date.now() + aheadBy;
  return {
    now,
    set(instant: string | number): void {
      fixedAt = new Date(instant).getTime();
    },
    advance(milliseconds: number): void {
      fixedAt = now() + milliseconds;
    },
    /** Lets the clock run again, starting at the time `from`. */
    run(from: string | number = now()): void {
      aheadBy = new Date(from).getTime() - Date.now();
      fixedAt = undefined;
    },
  };
}
