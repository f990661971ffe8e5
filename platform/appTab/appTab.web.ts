import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const ACTIVE_TAB_KEY = 'appTab';
const WAS_REPLACED_KEY = 'hasLeftApp';
const LAST_SEEN_KEY = 'lastSeen';

/**
 * If nobody has looked at the tab for this long, the next start of the app in this tab deletes the tab's stored data,
 * including the sign-in. If this is shorter than a shopping session, customers are signed out while they still have a
 * bag.
 */
const LONGEST_ABSENCE_MS = 4 * 3_600_000;

/**
 * This tab's id. The ids of all tabs have the same length, so that a tab can overwrite another tab's id even if the
 * browser's storage is full.
 */
const ownId = `${Date.now()}-${Math.random().toFixed(9)}`;

function isAnotherTabActive(): boolean {
  const holder = siteStorage.getItem(ACTIVE_TAB_KEY);
  return holder !== null && holder !== ownId;
}

/**
 * Resolves at once, but never if another tab is the active one. Await this before you store something, because a
 * replaced tab must not overwrite newer data. This also stops a replaced tab from sending an order, because the app
 * stores each order before it sends it.
 */
export const waitUntilActiveTab = (): Promise<void> =>
  isAnotherTabActive() ? new Promise(() => {}) : Promise.resolve();

/**
 * If another tab has become the active one, reloads this tab to stop everything that runs here. The active tab finds
 * out whether an order that was in flight has been placed.
 */
function handOver(): void {
  if (!isAnotherTabActive()) return;
  removeEventListener('storage', handOver);
  removeEventListener('pageshow', handOver);
  tabStorage.setItem(WAS_REPLACED_KEY, '1');
  location.reload();
}

/**
 * Deletes the tab's stored data if nobody has looked at the tab for hours. A browser that restores its tabs after a
 * restart also restores their `sessionStorage`, so the customer would still be signed in days later.
 */
function forgetAfterLongAbsence(): void {
  const lastSeen = Number(tabStorage.getItem(LAST_SEEN_KEY) ?? Date.now());
  if (Date.now() - lastSeen > LONGEST_ABSENCE_MS) tabStorage.clear();
  const remember = () => tabStorage.setItem(LAST_SEEN_KEY, String(Date.now()));
  // Save the time now, and whenever the customer leaves the tab or returns to it. Don't wait until the browser quits,
  // because what a tab stores then is lost.
  remember();
  document.addEventListener('visibilitychange', remember);
}

/** Lets the app run in this tab, until another tab calls this. */
export function becomeActiveTab(): void {
  forgetAfterLongAbsence();
  // Create this entry now, because a full storage still accepts changes of existing entries, but no new ones. If
  // `handOver` couldn't save that this tab was replaced, the tab would become active again after its reload, and two
  // tabs would replace each other forever.
  tabStorage.setItem(WAS_REPLACED_KEY, '0');
  writeIfPossible(siteStorage, ACTIVE_TAB_KEY, ownId);
  addEventListener('storage', handOver);
  // A page that returns from the back/forward cache has missed the storage events.
  addEventListener('pageshow', handOver);
}

/** True if this tab was reloaded because another one has become active. */
export const wasReplacedByAnotherTab = tabStorage.getItem(WAS_REPLACED_KEY) === '1';
tabStorage.removeItem(WAS_REPLACED_KEY);
