import { useEffect, useState } from 'react';
import { deleteStaleCopies } from '../storage/secureStorage.web';
import { becomeActiveTab, wasReplacedByAnotherTab } from './appTab.web';
import type { AppTab } from './useAppTab';

const goOnHere = () => location.reload();

/** A tab that opens behind the one in front leaves that one the app until the customer comes here. */
function start(): boolean | undefined {
  if (wasReplacedByAnotherTab) return false;
  if (document.visibilityState === 'hidden') return undefined;
  becomeActiveTab();
  return true;
}

export function useAppTab(): AppTab {
  const [isActiveTab, setIsTheApp] = useState(start);

  useEffect(() => {
    deleteStaleCopies();
    const onChange = () => setIsTheApp((current) => current ?? start());
    document.addEventListener('visibilitychange', onChange);
    // The customer may have come here since the first drawing.
    onChange();
    return () => document.removeEventListener('visibilitychange', onChange);
  }, []);

  return { isActiveTab: isActiveTab, goOnHere };
}
