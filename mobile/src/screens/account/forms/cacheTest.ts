/**
 * Remembers a check's answer for the latest value. A form runs all its rules at each change of any field, and the
 * back end should hear only of the field that changed.
 */
export function cacheTest(check: (value: string) => Promise<boolean>) {
  let last = { value: '', answer: Promise.resolve(false) };

  return (value: string): Promise<boolean> => {
    if (value !== last.value) last = { value, answer: check(value) };
    return last.answer;
  };
}
