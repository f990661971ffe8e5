export type Clock = ReturnType<typeof createClock>;

/** Runs with the real time until it is set; then it stands still until it is told to go on. */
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
    /** Goes on from where it stands, or from another instant. */
    run(from: string | number = now()): void {
      aheadBy = new Date(from).getTime() - Date.now();
      fixedAt = undefined;
    },
  };
}
