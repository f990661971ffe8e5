/**
 * Remembers a check's answer for the latest value. A form runs all its rules at each change of any field, and the
 * back end should hear only of the field that changed. A check that got no answer gives undefined, and is repeated.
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
