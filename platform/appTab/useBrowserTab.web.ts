import { useEffect, useState } from 'react';
import { deleteStaleSecrets } from '../storage/secureStorage.web';
import { becomeActiveTab, wasReplacedByAnotherTab } from './appTab.web';
import type { BrowserTab } from './useBrowserTab';

const goOnHere = () => location.reload();

/** Returns false if another tab has taken over, and `undefined` if this tab isn't visible yet. */
function start(): boolean | undefined {
  if (wasReplacedByAnotherTab) return false;
  // A hidden tab mustn't stop the app in the tab that the customer is using.
  if (document.visibilityState === 'hidden') return undefined;
  becomeActiveTab();
  return true;
}

/** The app runs in only one tab, because two would overwrite each other's data. */
export function useBrowserTab(): BrowserTab {
  const [isActiveTab, setIsActiveTab] = useState(start);

  useEffect(() => {
    deleteStaleSecrets();
    const onChange = () => setIsActiveTab((current) => current ?? start());
    document.addEventListener('visibilitychange', onChange);
    // The customer may have switched to this tab before the listener was added.
    onChange();
    return () => document.removeEventListener('visibilitychange', onChange);
  }, []);

  return { isActiveTab, goOnHere };
}
