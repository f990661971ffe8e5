import { CommonActions, StackActions, TabActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { PageOverTabs, TabTarget } from '../../config/navigation/routeParams';
import { FIRST_SCREENS, STACK_ROUTES } from '../../config/navigation/stackRoutes';
import { OFFERS_TAB } from '../../config/navigation/tabs';

const CUSTOMERS_PAGES = ['ACCOUNT_STACK', 'UPDATE_PROFILE_PROMPTS_STACK'];

const tabsState = () => navigationRef.current?.getRootState()?.routes[0]?.state;

/**
 * If one of these tabs already shows its first screen, `openTab` refetches its data. A call with `pages` doesn't
 * refetch.
 */
const REFETCHED_IF_VISIBLE = ['ORDERS_STACK', 'REWARDS_STACK'];

const isTab = (name: string): name is TabTarget['tab'] => Object.hasOwn(FIRST_SCREENS, name);

function routeInFront() {
  const { routes = [], index = 0 } = tabsState() ?? {};
  return routes[index];
}

/** Returns the pages on top of the current tab's first screen. */
const pagesInFront = () => routeInFront()?.state?.routes.slice(1) ?? [];

/** Returns the current tab, even while another page covers the tabs. */
export function getCurrentTab(): TabTarget['tab'] | undefined {
  const name = routeInFront()?.name;
  return name && isTab(name) ? name : undefined;
}

/**
 * True if this is the current tab, and no other page of the tab is open. Ignores pages that cover all tabs, such as
 * checkout.
 */
export const isAtFirstScreen = (tab: TabTarget['tab']): boolean =>
  getCurrentTab() === tab && pagesInFront().length === 0;

/**
 * Returns the stacks that cover the tabs, such as checkout. Leaves out modals, because the page below a modal stays the
 * current page.
 */
export function getStacksOverTabs() {
  const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
  return over.filter(({ name }) => Object.hasOwn(STACK_ROUTES, name));
}

/** True while checkout is open, even if another page covers it. */
export const isInCheckout = () => getStacksOverTabs().some(({ name }) => name === 'CHECKOUT_STACK');

/**
 * Returns a string that identifies the current page. A stack that covers the tabs, such as checkout, counts as a single
 * page.
 */
export const getCurrentPageKey = (): string =>
  [getCurrentTab(), ...[...pagesInFront(), ...getStacksOverTabs()].map(({ key }) => key)].join(' ');

/** Waits until `condition` is true for the root stack's routes. */
export function waitForRoutes(condition: (routes: readonly { key: string; name: string }[]) => boolean): Promise<void> {
  const navigation = navigationRef.current;
  const isMet = () => condition(navigation?.getRootState()?.routes ?? []);
  // Don't wait if no navigation container exists. Nothing would end the wait, because only the container sends `state`
  // events.
  if (!navigation || isMet()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = navigation.addListener('state', () => {
      if (!isMet()) return;
      stop();
      resolve();
    });
  });
}

/** Waits until all pages and modals over the tabs are closed. Ignores the route whose name is passed in `besides`. */
export const waitUntilTabsAreInFront = (besides?: string): Promise<void> =>
  waitForRoutes((routes) => routes.every(({ name }, index) => index === 0 || name === besides));

/** Waits until the customer leaves the bag, or opens `REDEEM_DEAL` over it. Other modals don't count as leaving. */
export const waitUntilBagIsLeft = (): Promise<void> =>
  waitForRoutes(
    (routes) =>
      !isAtFirstScreen('BAG_STACK') ||
      getStacksOverTabs().length > 0 ||
      // On this page, the customer may replace a removed dish. `useBagVisit` should then stop offering to restore the
      // old dish.
      routes.some(({ name }) => name === 'REDEEM_DEAL'),
  );

/**
 * Shows a tab, and replaces the pages on top of its first screen with `pages`. Does nothing if the brand has no such
 * tab.
 */
export function openTab({ tab, params, pages = [] }: TabTarget): void {
  const tabs = tabsState();
  const route = tabs?.routes.find(({ name }) => name === tab);
  if (tabs && !route) return;

  const isVisible = isAtFirstScreen(tab) && navigationRef.current?.getRootState()?.routes.length === 1;
  const mustRefetch = isVisible && pages.length === 0 && REFETCHED_IF_VISIBLE.includes(tab);
  // If `mustRefetch` is true, replace the old screen. The new screen then fetches its data again.
  const keptScreen = mustRefetch ? undefined : route?.state?.routes[0];
  // With its old key, the tab's first screen keeps its state. `pages` have no keys, so they always open anew.
  const first = FIRST_SCREENS[tab].map((name) => ({
    key: name === keptScreen?.name ? keptScreen.key : undefined,
    name,
    params,
  }));
  // Leave out pages that the tab doesn't contain now, such as members' pages if the customer is a guest.
  const routes = [...first, ...pages].filter(({ name }) => route?.state?.routeNames?.includes(name) ?? true);

  const stack = { screen: tab, params: { state: { routes } } };
  // `pop` closes everything that covers the tabs. Without it, a second set of tabs would open on top.
  navigationRef.current?.dispatch(CommonActions.navigate('APP_TABS', stack, { pop: true }));
}

/** Closes everything that covers the tabs. The tabs stay as the customer left them. */
export function closeAllOverTabs(): void {
  const root = navigationRef.current?.getRootState();
  if (root && root.routes.length > 1) navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: root.key });
}

/** Closes the account and profile pages. After a sign-out, they would still show the customer's data. */
export function closeAccountPages(): void {
  const root = navigationRef.current?.getRootState();
  const first = root?.routes.findIndex(({ name }) => CUSTOMERS_PAGES.includes(name)) ?? -1;
  if (!root || first < 1) return;
  navigationRef.current?.dispatch({ ...StackActions.pop(root.routes.length - first), target: root.key });
}

/**
 * Messages that must stay in front when another page opens. A customer who misses a checkout error may wait for food
 * that isn't coming.
 */
const NEWS = ['CHECKIN_RESPONSE_MODAL', 'CHECKOUT_ERROR_MODAL', 'SESSION_END_MODAL'];

/** Calls `open`, which opens a page. Important messages, such as a checkout error, stay in front of the new page. */
export function openBeneathNotices(open: () => void): void {
  const rootState = () => navigationRef.current?.getRootState();
  const news = rootState()?.routes.filter(({ name }) => NEWS.includes(name)) ?? [];
  open();
  const root = rootState();
  if (!root || news.length === 0) return;
  const routes = [...root.routes.filter(({ name }) => !NEWS.includes(name)), ...news];
  navigationRef.current?.dispatch({
    ...CommonActions.reset({ ...root, routes, index: routes.length - 1 }),
    target: root.key,
  });
}

/** Opens a page over the tabs, and closes everything else that covers them. The tabs keep their state. */
export function openOverTabs({ over, params }: PageOverTabs): void {
  const root = navigationRef.current?.getRootState();
  if (!root?.routeNames.includes(over)) return;

  closeAllOverTabs();
  navigationRef.current?.dispatch({ ...StackActions.push(over, params), target: root.key });
}

/** Shows the home tab as the customer left it. `openHome` would return to its first screen. */
export const showHomeTab = () =>
  navigationRef.current?.dispatch({ ...TabActions.jumpTo('HOME_STACK'), target: tabsState()?.key });

export const openHome = () => openTab({ tab: 'HOME_STACK' });
/** Opens the tab with the restaurant's dishes. The app menu, with the account and other links, is a separate page. */
export const openMenu = () => openTab({ tab: 'MENU_STACK' });
export const openBag = () => openTab({ tab: 'BAG_STACK' });
export const openRewards = () => openTab({ tab: 'REWARDS_STACK' });
export const openOrders = () => openTab({ tab: 'ORDERS_STACK' });

/** Opens the tab with the customer's offers: the deals tab or, at ZAQ and Nobix, the rewards tab. */
export const openDeals = () => openTab({ tab: OFFERS_TAB });
