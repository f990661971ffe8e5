/**
 * Wraps `check`, a validation rule that calls the back end, so that it runs again only if the value has changed.
 * Otherwise, it would run at each change of any field. If `check` resolves with `undefined`, its request has failed,
 * and the next validation repeats it.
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
