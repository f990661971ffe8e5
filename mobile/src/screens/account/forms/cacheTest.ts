/**
 * Adds a cache for the latest value to `check`, because a form runs all its rules whenever any field changes. If
 * `check` resolves with `undefined`, because its call has failed, the next call runs it again.
 */
export function cacheTest(check: (value: string) => Promise<boolean | undefined>) {
  let last: { value?: string; answer: Promise<boolean | undefined> } = { answer: Promise.resolve(undefined) };

  return async (value: string): Promise<boolean | undefined> => {
    if (value !== last.value) last = { value, answer: check(value) };
    const asked = last;
    const answer = await asked.answer;
    if (answer === undefined) asked.value = undefined;
    return answer;
  };
}
