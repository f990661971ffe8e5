export type Clock = ReturnType<typeof createClock>;

/** Returns a clock with the real time. If a test sets another time, the clock stops there until `run` is called. */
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
