import { useEffect, useState } from 'react';
import { forgetOldCopies } from '../storage/secureStorage.web';
import { becomeTheApp, hasLeft } from './appTab.web';
import type { AppTab } from './useAppTab';

const goOnHere = () => location.reload();

/** A tab that opens behind the one in front leaves that one the app until the customer comes here. */
function start(): boolean | undefined {
  if (hasLeft) return false;
  if (document.visibilityState === 'hidden') return undefined;
  becomeTheApp();
  return true;
}

export function useAppTab(): AppTab {
  const [isTheApp, setIsTheApp] = useState(start);

  useEffect(() => {
    forgetOldCopies();
    const onChange = () => setIsTheApp((current) => current ?? start());
    document.addEventListener('visibilitychange', onChange);
    // The customer may have come here since the first drawing.
    onChange();
    return () => document.removeEventListener('visibilitychange', onChange);
  }, []);

  return { isTheApp, goOnHere };
}
