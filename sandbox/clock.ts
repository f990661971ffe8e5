export type Clock = ReturnType<typeof createClock>;

/** The sandbox's clock. It shows the real time until `set`, and then stands still until `run`. */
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
    /** Lets the clock run again, from its present time or from another one. */
    run(from: string | number = now()): void {
      aheadBy = new Date(from).getTime() - Date.now();
      fixedAt = undefined;
    },
  };
}
