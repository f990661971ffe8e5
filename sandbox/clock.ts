export type Clock = ReturnType<typeof createClock>;

/** The sandbox's clock. It shows the real time, unless a test stops it at another time. After `run`, it moves on. */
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
    /** Lets a stopped clock move on, from the time that it shows or from another one. */
    run(from: string | number = now()): void {
      aheadBy = new Date(from).getTime() - Date.now();
      fixedAt = undefined;
    },
  };
}
