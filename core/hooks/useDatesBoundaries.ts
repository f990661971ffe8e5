/** Ignores strings that aren't times, such as `ASAP`. */
export function useDatesBoundaries(times: readonly string[] = []): { minimumDate?: Date; maximumDate?: Date } {
  'use memo'; // Needed because the React Compiler skips a hook that calls no other hook.
  const instants = times.map((time) => Date.parse(time)).filter(Number.isFinite);
  if (instants.length === 0) return {};
  return { minimumDate: new Date(Math.min(...instants)), maximumDate: new Date(Math.max(...instants)) };
}
