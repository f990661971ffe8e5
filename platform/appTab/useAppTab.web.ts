import { useEffect, useState } from 'react';
import { deleteStaleCopies } from '../storage/secureStorage.web';
import { becomeActiveTab, wasReplacedByAnotherTab } from './appTab.web';
import type { AppTab } from './useAppTab';

const goOnHere = () => location.reload();

/**
 * Makes this tab the active one, unless another tab has replaced it. Returns `undefined` for a tab that was opened in
 * the background: the visible tab stays active until the customer switches here.
 */
function start(): boolean | undefined {
  if (wasReplacedByAnotherTab) return false;
  if (document.visibilityState === 'hidden') return undefined;
  becomeActiveTab();
  return true;
}

/**
 * Tells whether the app may run in this browser tab. Only one tab runs the app at a time, because two would overwrite
 * each other's data.
 */
export function useAppTab(): AppTab {
  const [isActiveTab, setIsActiveTab] = useState(start);

  useEffect(() => {
    deleteStaleCopies();
    const onChange = () => setIsActiveTab((current) => current ?? start());
    document.addEventListener('visibilitychange', onChange);
    // The customer may have switched to this tab between the first render and this effect.
    onChange();
    return () => document.removeEventListener('visibilitychange', onChange);
  }, []);

  return { isActiveTab, goOnHere };
}
