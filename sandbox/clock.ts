export type Clock = ReturnType<typeof createClock>;

/** Runs with the real time until it is set; then it stands still. */
export function createClock(start?: string | number) {
  let fixedAt = start === undefined ? undefined : new Date(start).getTime();
  const now = (): number => fixedAt ?? Date.now();
  return {
    now,
    set(instant: string | number): void {
      fixedAt = new Date(instant).getTime();
    },
    advance(milliseconds: number): void {
      fixedAt = now() + milliseconds;
    },
  };
}
