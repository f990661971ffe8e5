import { useEffect, useState } from 'react';

const LONG_WAIT_MS = 5000;

/** True if `wait` has been the same truthy value for five seconds, such as `true` or the id of a request. */
export function useIsLongWait(wait: unknown): boolean {
  const [longWait, setLongWait] = useState<unknown>();
  if (!wait && longWait) setLongWait(undefined);
  useEffect(() => {
    if (!wait) return undefined;
    const timer = setTimeout(() => setLongWait(wait), LONG_WAIT_MS);
    return () => clearTimeout(timer);
  }, [wait]);
  return !!wait && longWait === wait;
}
