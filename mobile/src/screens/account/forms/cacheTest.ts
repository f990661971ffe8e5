/**
 * Wraps `check`, a rule that calls the back end, so that it doesn't run again for an unchanged value. This is needed
 * because a form runs all its rules whenever any field changes. If `check` resolves with `undefined`, because its call
 * has failed, the next call runs it again.
 */
export function cacheTest(check: (value: string) => Promise<boolean | undefined>) {
  let last: { value?: string; result: Promise<boolean | undefined> } = { result: Promise.resolve(undefined) };

  return async (value: string): Promise<boolean | undefined> => {
    if (value !== last.value) last = { value, result: check(value) };
    const entry = last;
    const result = await entry.result;
    if (result === undefined) entry.value = undefined;
    return result;
  };
}
