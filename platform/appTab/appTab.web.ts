import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const ACTIVE_TAB_KEY = 'appTab';
const WAS_REPLACED_KEY = 'hasLeftApp';
/** When the tab was last loaded, shown or hidden. */
const LAST_SEEN_KEY = 'lastSeen';

/** Keep this longer than any visit, because a tab that reloads after this time is signed out. */
const LONGEST_VISIT_MS = 4 * 3_600_000;

/** All ids have the same length, because a full storage can't replace a value by a longer one. */
const ownId = `${Date.now()}-${Math.random().toFixed(9)}`;

function isAnotherTabActive(): boolean {
  const holder = siteStorage.getItem(ACTIVE_TAB_KEY);
  return holder !== null && holder !== ownId;
}

/** Await this before storing data. In an inactive tab, which could overwrite newer data, it never resolves. */
export const stopUnlessActiveTab = (): Promise<void> =>
  isAnotherTabActive() ? new Promise(() => {}) : Promise.resolve();

/** Reloads this tab, and so stops everything here, if another one has become active. */
function handOver(): void {
  if (!isAnotherTabActive()) return;
  removeEventListener('storage', handOver);
  removeEventListener('pageshow', handOver);
  // The reloaded page must not become active, or two visible tabs would replace each other forever.
  tabStorage.setItem(WAS_REPLACED_KEY, '1');
  // An interrupted order is safe, because the app can check later whether it was placed.
  location.reload();
}

/** Signs out a tab that is restored hours later, by deleting its storage with the tokens. */
function forgetAfterLongAbsence(): void {
  const lastSeen = Number(tabStorage.getItem(LAST_SEEN_KEY) ?? Date.now());
  if (Date.now() - lastSeen > LONGEST_VISIT_MS) tabStorage.clear();
  const remember = () => tabStorage.setItem(LAST_SEEN_KEY, String(Date.now()));
  // Also save the time now, because a value that is saved while the browser quits is lost.
  remember();
  document.addEventListener('visibilitychange', remember);
}

/** Stops the app in the other tabs, because two would overwrite each other's data. */
export function becomeActiveTab(): void {
  forgetAfterLongAbsence();
  // Create this entry now, because a full storage accepts no new ones.
  tabStorage.setItem(WAS_REPLACED_KEY, '0');
  writeIfPossible(siteStorage, ACTIVE_TAB_KEY, ownId);
  addEventListener('storage', handOver);
  // While the customer is on another site, browsers can pause this page, which then misses `storage` events.
  addEventListener('pageshow', handOver);
}

export const wasReplacedByAnotherTab = tabStorage.getItem(WAS_REPLACED_KEY) === '1';
tabStorage.removeItem(WAS_REPLACED_KEY);
