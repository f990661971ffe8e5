import { CommonActions, StackActions, TabActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { PageOverTabs, TabTarget } from '../../config/navigation/routeParams';
import { FIRST_SCREENS, STACK_ROUTES } from '../../config/navigation/stackRoutes';
import { OFFERS_TAB } from '../../config/navigation/tabs';

const CUSTOMERS_PAGES = ['ACCOUNT_STACK', 'UPDATE_PROFILE_PROMPTS_STACK'];

const tabsState = () => navigationRef.current?.getRootState()?.routes[0]?.state;

/** If one of these tabs already shows its first screen, `openTab` without `pages` refetches the tab's data. */
const REFETCHED_IF_VISIBLE = ['ORDERS_STACK', 'REWARDS_STACK'];

const isTab = (name: string): name is TabTarget['tab'] => Object.hasOwn(FIRST_SCREENS, name);

function routeInFront() {
  const { routes = [], index = 0 } = tabsState() ?? {};
  return routes[index];
}

/** The pages on top of the current tab's first screen. */
const pagesInFront = () => routeInFront()?.state?.routes.slice(1) ?? [];

/** The current tab, even while another page covers the tabs. */
export function getCurrentTab(): TabTarget['tab'] | undefined {
  const name = routeInFront()?.name;
  return name && isTab(name) ? name : undefined;
}

/** Ignores pages that cover all tabs, such as checkout. */
export const isAtFirstScreen = (tab: TabTarget['tab']): boolean =>
  getCurrentTab() === tab && pagesInFront().length === 0;

/** Leaves out modals, because the page below a modal stays the current page. */
export function getStacksOverTabs() {
  const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
  return over.filter(({ name }) => Object.hasOwn(STACK_ROUTES, name));
}

/** Also true while another page covers checkout. */
export const isInCheckout = () => getStacksOverTabs().some(({ name }) => name === 'CHECKOUT_STACK');

/** A stack that covers the tabs, such as checkout, counts as a single page. */
export const getCurrentPageKey = (): string =>
  [getCurrentTab(), ...[...pagesInFront(), ...getStacksOverTabs()].map(({ key }) => key)].join(' ');

/** `condition` receives the root stack's routes. */
export function waitForRoutes(condition: (routes: readonly { key: string; name: string }[]) => boolean): Promise<void> {
  const navigation = navigationRef.current;
  const isMet = () => condition(navigation?.getRootState()?.routes ?? []);
  // Without a navigation container, no `state` event would ever end the wait.
  if (!navigation || isMet()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = navigation.addListener('state', () => {
      if (!isMet()) return;
      stop();
      resolve();
    });
  });
}

/** Waits until no page or modal covers the tabs. The route named `besides` may stay open. */
export const waitUntilTabsAreInFront = (besides?: string): Promise<void> =>
  waitForRoutes((routes) => routes.every(({ name }, index) => index === 0 || name === besides));

/** Opening `REDEEM_DEAL` over the bag also counts as leaving, but other modals don't. */
export const waitUntilBagIsLeft = (): Promise<void> =>
  waitForRoutes(
    (routes) =>
      !isAtFirstScreen('BAG_STACK') ||
      getStacksOverTabs().length > 0 ||
      // On this page, the customer may replace a removed dish, so `useBagVisit` should stop offering to restore it.
      routes.some(({ name }) => name === 'REDEEM_DEAL'),
  );

/** Replaces the pages on top of the tab's first screen. Does nothing if the brand has no such tab. */
export function openTab({ tab, params, pages = [] }: TabTarget): void {
  const tabs = tabsState();
  const route = tabs?.routes.find(({ name }) => name === tab);
  if (tabs && !route) return;

  const isVisible = isAtFirstScreen(tab) && navigationRef.current?.getRootState()?.routes.length === 1;
  const mustRefetch = isVisible && pages.length === 0 && REFETCHED_IF_VISIBLE.includes(tab);
  // To refetch the data, open the first screen anew instead of keeping the old one.
  const keptScreen = mustRefetch ? undefined : route?.state?.routes[0];
  // With its old key, the tab's first screen keeps its state. `pages` have no keys, so they always open anew.
  const first = FIRST_SCREENS[tab].map((name) => ({
    key: name === keptScreen?.name ? keptScreen.key : undefined,
    name,
    params,
  }));
  // Leave out pages that the tab doesn't contain now, such as members' pages for a guest.
  const routes = [...first, ...pages].filter(({ name }) => route?.state?.routeNames?.includes(name) ?? true);

  const stack = { screen: tab, params: { state: { routes } } };
  // Without `pop`, a second set of tabs would open on top.
  navigationRef.current?.dispatch(CommonActions.navigate('APP_TABS', stack, { pop: true }));
}

/** The tabs stay as the customer left them. */
export function closeAllOverTabs(): void {
  const root = navigationRef.current?.getRootState();
  if (root && root.routes.length > 1) navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: root.key });
}

/** After a sign-out, these pages would still show the customer's data. */
export function closeAccountPages(): void {
  const root = navigationRef.current?.getRootState();
  const first = root?.routes.findIndex(({ name }) => CUSTOMERS_PAGES.includes(name)) ?? -1;
  if (!root || first < 1) return;
  navigationRef.current?.dispatch({ ...StackActions.pop(root.routes.length - first), target: root.key });
}

/** These messages must stay in front. A customer who misses a checkout error may wait in vain for the food. */
const NEWS = ['CHECKIN_RESPONSE_MODAL', 'CHECKOUT_ERROR_MODAL', 'SESSION_END_MODAL'];

/** Important messages, such as a checkout error, stay in front of the page that `open` opens. */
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

/** Closes everything else that covers the tabs. The tabs keep their state. */
export function openOverTabs({ over, params }: PageOverTabs): void {
  const root = navigationRef.current?.getRootState();
  if (!root?.routeNames.includes(over)) return;

  closeAllOverTabs();
  navigationRef.current?.dispatch({ ...StackActions.push(over, params), target: root.key });
}

/** Unlike `openHome`, keeps the tab's open pages. */
export const showHomeTab = () =>
  navigationRef.current?.dispatch({ ...TabActions.jumpTo('HOME_STACK'), target: tabsState()?.key });

export const openHome = () => openTab({ tab: 'HOME_STACK' });
/** The tab with the restaurant's dishes. The "app menu" is a separate page. */
export const openMenu = () => openTab({ tab: 'MENU_STACK' });
export const openBag = () => openTab({ tab: 'BAG_STACK' });
export const openRewards = () => openTab({ tab: 'REWARDS_STACK' });
export const openOrders = () => openTab({ tab: 'ORDERS_STACK' });

/** The deals tab or, at ZAQ and Nobix, the rewards tab. */
export const openDeals = () => openTab({ tab: OFFERS_TAB });
