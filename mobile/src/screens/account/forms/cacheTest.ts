/**
 * Returns the validation rule `check` with a cache for the last value. Failed requests (`undefined`) aren't cached. Not
 * a unit test, despite the name.
 */
export function cacheTest(check: (value: string) => Promise<boolean | undefined>) {
  // Keep the last result, because a form validates all its fields after a change of any field.
  let last: { value?: string; result: Promise<boolean | undefined> } = { result: Promise.resolve(undefined) };

  return async (value: string): Promise<boolean | undefined> => {
    if (value !== last.value) last = { value, result: check(value) };
    const entry = last;
    const result = await entry.result;
    if (result === undefined) entry.value = undefined;
    return result;
  };
}
