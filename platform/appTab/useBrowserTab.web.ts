import { useEffect, useState } from 'react';
import { deleteStaleSecrets } from '../storage/secureStorage.web';
import { becomeActiveTab, wasReplacedByAnotherTab } from './appTab.web';
import type { BrowserTab } from './useBrowserTab';

const goOnHere = () => location.reload();

/**
 * Makes this tab active and returns true. Returns false if another tab has taken over, and `undefined` if this tab
 * isn't visible yet.
 */
function start(): boolean | undefined {
  if (wasReplacedByAnotherTab) return false;
  // Don't activate a background tab yet. Activating it could stop the app in the tab that the customer is using.
  if (document.visibilityState === 'hidden') return undefined;
  becomeActiveTab();
  return true;
}

/**
 * Lets the app run in only one browser tab, and tells whether it runs in this one. Two tabs would overwrite each
 * other's data.
 */
export function useBrowserTab(): BrowserTab {
  const [isActiveTab, setIsActiveTab] = useState(start);

  useEffect(() => {
    deleteStaleSecrets();
    const onChange = () => setIsActiveTab((current) => current ?? start());
    document.addEventListener('visibilitychange', onChange);
    // Check once now, because the customer may have switched to this tab before the listener was added.
    onChange();
    return () => document.removeEventListener('visibilitychange', onChange);
  }, []);

  return { isActiveTab, goOnHere };
}
