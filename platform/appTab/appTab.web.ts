import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const ACTIVE_TAB_KEY = 'appTab';
const WAS_REPLACED_KEY = 'hasLeftApp';
const LAST_SEEN_KEY = 'lastSeen';

/** As long as the shopping session, so that a customer who comes back to a bag is still signed in. */
const LONGEST_ABSENCE_MS = 4 * 3_600_000;

/** As long as every other, so that it also fits into a storage that is full. */
const ownId = `${Date.now()}-${Math.random().toFixed(9)}`;

function isAnotherTabActive(): boolean {
  const holder = siteStorage.getItem(ACTIVE_TAB_KEY);
  return holder !== null && holder !== ownId;
}

/**
 * Whatever the app stores waits for this. In a tab that is no longer the app it never ends, so that nothing old is
 * stored over something new, and no order is sent of which the other tab doesn't know.
 */
export const waitUntilActiveTab = (): Promise<void> =>
  isAnotherTabActive() ? new Promise(() => {}) : Promise.resolve();

/** Starting anew ends all that the tab was about to do. The other tab asks what became of an order under way. */
function handOver(): void {
  if (!isAnotherTabActive()) return;
  removeEventListener('storage', handOver);
  removeEventListener('pageshow', handOver);
  tabStorage.setItem(WAS_REPLACED_KEY, '1');
  location.reload();
}

/** A browser that restores its tabs at the next start also restores what they stored. */
function forgetAfterLongAbsence(): void {
  const lastSeen = Number(tabStorage.getItem(LAST_SEEN_KEY) ?? Date.now());
  if (Date.now() - lastSeen > LONGEST_ABSENCE_MS) tabStorage.clear();
  const remember = () => tabStorage.setItem(LAST_SEEN_KEY, String(Date.now()));
  // What a tab stores while its browser ends is lost.
  remember();
  document.addEventListener('visibilitychange', remember);
}

/** Makes this tab the app, until another one does the same. */
export function becomeActiveTab(): void {
  forgetAfterLongAbsence();
  // What is there already can be changed in a storage that is full. Otherwise two tabs would take the app from each other
  // without end.
  tabStorage.setItem(WAS_REPLACED_KEY, '0');
  writeIfPossible(siteStorage, ACTIVE_TAB_KEY, ownId);
  addEventListener('storage', handOver);
  // A page that "back" brings up again has not heard of anything meanwhile.
  addEventListener('pageshow', handOver);
}

/** Whether this tab started anew because another one has become the app. */
export const wasReplacedByAnotherTab = tabStorage.getItem(WAS_REPLACED_KEY) === '1';
tabStorage.removeItem(WAS_REPLACED_KEY);
