/** The earliest and the latest of these times; what is no time, such as `ASAP`, is skipped. */
export function useDatesBoundaries(times: readonly string[] = []): { minimumDate?: Date; maximumDate?: Date } {
  'use memo'; // The compiler skips a hook that calls no other.
  const instants = times.map((time) => Date.parse(time)).filter(Number.isFinite);
  if (instants.length === 0) return {};
  return { minimumDate: new Date(Math.min(...instants)), maximumDate: new Date(Math.max(...instants)) };
}
