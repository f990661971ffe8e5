import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const ACTIVE_TAB_KEY = 'appTab';
const WAS_REPLACED_KEY = 'hasLeftApp';
const LAST_SEEN_KEY = 'lastSeen';

/**
 * If nobody has looked at the tab for this long, the next start of the app in this tab deletes the tab's stored data,
 * including the sign-in. A shopping session lasts equally long, so the sign-in isn't deleted before the customer's bag
 * expires.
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
 * Resolves at once in the active tab, and never in any other. Await this before storing something: a replaced tab must
 * not overwrite newer data, nor send an order that the active tab doesn't know.
 */
export const waitUntilActiveTab = (): Promise<void> =>
  isAnotherTabActive() ? new Promise(() => {}) : Promise.resolve();

/**
 * Reloads this tab if another one has become active, which stops everything that runs here. The active tab finds out
 * whether an order that was in flight has been placed.
 */
function handOver(): void {
  if (!isAnotherTabActive()) return;
  removeEventListener('storage', handOver);
  removeEventListener('pageshow', handOver);
  tabStorage.setItem(WAS_REPLACED_KEY, '1');
  location.reload();
}

/**
 * Deletes the tab's stored data if nobody has looked at the tab for hours. Without this, the customer would still be
 * signed in when a browser restores its tabs at its next start, because it also restores their `sessionStorage`.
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
  // Create this entry now, because a full storage only accepts changes of existing entries. Without the entry, two tabs
  // would replace each other forever.
  tabStorage.setItem(WAS_REPLACED_KEY, '0');
  writeIfPossible(siteStorage, ACTIVE_TAB_KEY, ownId);
  addEventListener('storage', handOver);
  // A page that returns from the back/forward cache has missed the storage events.
  addEventListener('pageshow', handOver);
}

/** True if this tab was reloaded because another one has become active. */
export const wasReplacedByAnotherTab = tabStorage.getItem(WAS_REPLACED_KEY) === '1';
tabStorage.removeItem(WAS_REPLACED_KEY);
