import { siteStorage, tabStorage, writeIfPossible } from '../storage/siteStorage.web';

const HOLDER = 'appTab';
const HAS_LEFT = 'hasLeftApp';
const LAST_SEEN = 'lastSeen';

/** As long as the shopping session, so that a customer who comes back to a bag is still signed in. */
const LONGEST_ABSENCE_MS = 4 * 3_600_000;

/** As long as every other, so that it also fits into a storage that is full. */
const ownId = `${Date.now()}-${Math.random().toFixed(9)}`;

function isAnotherTabTheApp(): boolean {
  const holder = siteStorage.getItem(HOLDER);
  return holder !== null && holder !== ownId;
}

/**
 * Whatever the app stores waits for this. In a tab that is no longer the app it never ends, so that nothing old is
 * stored over something new, and no order is sent of which the other tab doesn't know.
 */
export const whileTheApp = (): Promise<void> => (isAnotherTabTheApp() ? new Promise(() => {}) : Promise.resolve());

/** Starting anew ends all that the tab was about to do. The other tab asks what became of an order under way. */
function leave(): void {
  if (!isAnotherTabTheApp()) return;
  removeEventListener('storage', leave);
  removeEventListener('pageshow', leave);
  tabStorage.setItem(HAS_LEFT, '1');
  location.reload();
}

/** A browser that restores its tabs at the next start also restores what they stored. */
function forgetAfterLongAbsence(): void {
  const lastSeen = Number(tabStorage.getItem(LAST_SEEN) ?? Date.now());
  if (Date.now() - lastSeen > LONGEST_ABSENCE_MS) tabStorage.clear();
  const remember = () => tabStorage.setItem(LAST_SEEN, String(Date.now()));
  // What a tab stores while its browser ends is lost.
  remember();
  document.addEventListener('visibilitychange', remember);
}

/** Makes this tab the app, until another one does the same. */
export function becomeTheApp(): void {
  forgetAfterLongAbsence();
  // What is there already can be changed in a storage that is full. Otherwise two tabs would take the app from each other
  // without end.
  tabStorage.setItem(HAS_LEFT, '0');
  writeIfPossible(siteStorage, HOLDER, ownId);
  addEventListener('storage', leave);
  // A page that "back" brings up again has not heard of anything meanwhile.
  addEventListener('pageshow', leave);
}

/** Whether this tab started anew because another one has become the app. */
export const hasLeft = tabStorage.getItem(HAS_LEFT) === '1';
tabStorage.removeItem(HAS_LEFT);
