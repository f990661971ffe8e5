import { useEffect, useState } from 'react';

const LONG_WAIT_MS = 5000;

/** True if `isWaiting` has lasted for five seconds. Stays true until `isBusy` ends, for example during another try. */
export function useIsLongWait(isWaiting: boolean, isBusy = isWaiting): boolean {
  const [isLong, setIsLong] = useState(false);
  if (!isBusy && isLong) setIsLong(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsLong(true), LONG_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isLong;
}
