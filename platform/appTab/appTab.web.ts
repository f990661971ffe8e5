import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const ACTIVE_TAB_KEY = 'appTab';
const WAS_REPLACED_KEY = 'hasLeftApp';
/** The storage key of the time when the tab was last loaded, shown or hidden. */
const LAST_SEEN_KEY = 'lastSeen';

/**
 * If a tab is loaded again this long after `lastSeen`, the customer is signed out. So keep this longer than a visit.
 */
const LONGEST_VISIT_MS = 4 * 3_600_000;

/**
 * This tab's id, which `becomeActiveTab` stores. All ids have the same length, because a full storage can't replace a
 * value by a longer one.
 */
const ownId = `${Date.now()}-${Math.random().toFixed(9)}`;

function isAnotherTabActive(): boolean {
  const holder = siteStorage.getItem(ACTIVE_TAB_KEY);
  return holder !== null && holder !== ownId;
}

/**
 * Stops the caller if another browser tab is active, because the promise then never resolves. Await this before storing
 * data, or an inactive tab could overwrite newer data.
 */
export const stopUnlessActiveTab = (): Promise<void> =>
  isAnotherTabActive() ? new Promise(() => {}) : Promise.resolve();

/** If another tab has become active, reloads this tab to stop everything that runs here. */
function handOver(): void {
  if (!isAnotherTabActive()) return;
  removeEventListener('storage', handOver);
  removeEventListener('pageshow', handOver);
  // Tell the reloaded page not to become active. Otherwise, two visible tabs would replace each other forever.
  tabStorage.setItem(WAS_REPLACED_KEY, '1');
  // The reload can interrupt an order. But the app saves each order before sending, and can check later whether the
  // order was placed.
  location.reload();
}

/**
 * Signs the customer out if a closed tab is restored hours later. For this, deletes the tab's storage, which contains
 * the customer's tokens.
 */
function forgetAfterLongAbsence(): void {
  const lastSeen = Number(tabStorage.getItem(LAST_SEEN_KEY) ?? Date.now());
  if (Date.now() - lastSeen > LONGEST_VISIT_MS) tabStorage.clear();
  const remember = () => tabStorage.setItem(LAST_SEEN_KEY, String(Date.now()));
  // Save the time now and at each switch of tabs. A value that is stored while the browser quits is lost.
  remember();
  document.addEventListener('visibilitychange', remember);
}

/**
 * Makes this tab the active one, and stops the app in the others. Two running tabs would overwrite each other's data.
 */
export function becomeActiveTab(): void {
  forgetAfterLongAbsence();
  // Create this entry now, so that `handOver` can change it later. A full storage accepts no new entries.
  tabStorage.setItem(WAS_REPLACED_KEY, '0');
  writeIfPossible(siteStorage, ACTIVE_TAB_KEY, ownId);
  addEventListener('storage', handOver);
  // Also call `handOver` when the customer returns from another site. Browsers can pause this page meanwhile, and it
  // then misses `storage` events.
  addEventListener('pageshow', handOver);
}

/** True if this tab was reloaded because another one has become active. */
export const wasReplacedByAnotherTab = tabStorage.getItem(WAS_REPLACED_KEY) === '1';
tabStorage.removeItem(WAS_REPLACED_KEY);
