export function cacheTest(check: (value: string) => Promise<boolean | undefined>) {
  // Forms check a field again when another field changes. An unchanged value needs no second request.
  let last: { value?: string; result: Promise<boolean | undefined> } = { result: Promise.resolve(undefined) };

  return async (value: string): Promise<boolean | undefined> => {
    if (value !== last.value) last = { value, result: check(value) };
    const entry = last;
    const result = await entry.result;
    // `undefined` means that the request failed. The next check must send a new request.
    if (result === undefined) entry.value = undefined;
    return result;
  };
}
