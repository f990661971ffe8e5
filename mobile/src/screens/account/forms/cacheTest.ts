/** Adds a cache to `check`, which tests the value of a form field. Only the last value's result is cached. */
export function cacheTest(check: (value: string) => Promise<boolean | undefined>) {
  // Keep the last result, because forms check a field again when another field changes. An unchanged value needs no
  // second request.
  let last: { value?: string; result: Promise<boolean | undefined> } = { result: Promise.resolve(undefined) };

  return async (value: string): Promise<boolean | undefined> => {
    if (value !== last.value) last = { value, result: check(value) };
    const entry = last;
    const result = await entry.result;
    // `undefined` means that the request failed. Forget the value, so that the next check sends a new request.
    if (result === undefined) entry.value = undefined;
    return result;
  };
}
