import { CommonActions, StackActions, TabActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { PageOverTabs, TabTarget } from '../../config/navigation/routeParams';
import { FIRST_SCREENS, STACK_ROUTES } from '../../config/navigation/stackRoutes';
import { OFFERS_TAB } from '../../config/navigation/tabs';

const CUSTOMERS_PAGES = ['ACCOUNT_STACK', 'UPDATE_PROFILE_PROMPTS_STACK'];

const tabsState = () => navigationRef.current?.getRootState()?.routes[0]?.state;

/** The first screens of these load whenever they come to the front. */
const LOADED_IN_FRONT = ['ORDERS_STACK', 'REWARDS_STACK'];

const isTab = (name: string): name is TabTarget['tab'] => Object.hasOwn(FIRST_SCREENS, name);

function routeInFront() {
  const { routes = [], index = 0 } = tabsState() ?? {};
  return routes[index];
}

/** The pages that lie on the first screen of the tab in front. */
const pagesInFront = () => routeInFront()?.state?.routes.slice(1) ?? [];

/** The tab that the customer sees, or would see if nothing lay over the tabs. */
export function getCurrentTab(): TabTarget['tab'] | undefined {
  const name = routeInFront()?.name;
  return name && isTab(name) ? name : undefined;
}

/** Whether the customer is where `openTab` leads, or would be if nothing lay over the tabs. */
export const isAtFirstScreen = (tab: TabTarget['tab']): boolean =>
  getCurrentTab() === tab && pagesInFront().length === 0;

/** The stacks that lie over the tabs. A modal is no place where a customer goes: the app opens some by itself. */
export function getStacksOverTabs() {
  const over = navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
  return over.filter(({ name }) => Object.hasOwn(STACK_ROUTES, name));
}

export const isInCheckout = () => getStacksOverTabs().some(({ name }) => name === 'CHECKOUT_STACK');

/** Tells the place where the customer is from others, to see whether they have gone elsewhere. */
export const getCurrentPlace = (): string =>
  [getCurrentTab(), ...[...pagesInFront(), ...getStacksOverTabs()].map(({ key }) => key)].join(' ');

/** Ends when this holds of the tabs and what lies over them. */
export function waitForRoutes(hold: (routes: readonly { key: string; name: string }[]) => boolean): Promise<void> {
  const navigation = navigationRef.current;
  const isSo = () => hold(navigation?.getRootState()?.routes ?? []);
  if (!navigation || isSo()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = navigation.addListener('state', () => {
      if (!isSo()) return;
      stop();
      resolve();
    });
  });
}

/** Ends when nothing lies over the tabs, such as a question that the customer answers first. This route may. */
export const waitUntilTabsAreInFront = (besides?: string): Promise<void> =>
  waitForRoutes((routes) => routes.every(({ name }, index) => index === 0 || name === besides));

/**
 * Ends when the customer has gone on from the bag, also to the choice of a deal's items. What only asks or tells them something over it is
 * no other place.
 */
export const waitUntilBagIsLeft = (): Promise<void> =>
  waitForRoutes(
    (routes) =>
      !isAtFirstScreen('BAG_STACK') ||
      getStacksOverTabs().length > 0 ||
      routes.some(({ name }) => name === 'REDEEM_DEAL'),
  );

/**
 * Closes whatever lies over the tabs, and shows this tab with nothing but these pages on its first screen. The pages are
 * new, also when one of the same name was open. A tab that this brand lacks is not opened.
 */
export function openTab({ tab, params, pages = [] }: TabTarget): void {
  const tabs = tabsState();
  const route = tabs?.routes.find(({ name }) => name === tab);
  if (tabs && !route) return;

  // The first screen stays, with the customer's place in it, unless it is opened again to be loaded again.
  const isInFront = isAtFirstScreen(tab) && navigationRef.current?.getRootState()?.routes.length === 1;
  const isOpenedAgain = isInFront && pages.length === 0 && LOADED_IN_FRONT.includes(tab);
  const opened = isOpenedAgain ? undefined : route?.state?.routes[0];
  const first = FIRST_SCREENS[tab].map((name) => ({
    key: name === opened?.name ? opened.key : undefined,
    name,
    params,
  }));
  // An open stack refuses names that it lacks, such as a member's page for a guest. A new one passes them over.
  const routes = [...first, ...pages].filter(({ name }) => route?.state?.routeNames?.includes(name) ?? true);

  // Without `pop`, a second set of tabs would open on top.
  const stack = { screen: tab, params: { state: { routes } } };
  navigationRef.current?.dispatch(CommonActions.navigate('APP_TABS', stack, { pop: true }));
}

/** Shows the tabs as the customer left them. */
export function closeAllOverTabs(): void {
  const root = navigationRef.current?.getRootState();
  if (root && root.routes.length > 1) navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: root.key });
}

/** Closes the pages that belong to a customer, with what they have typed there and all that lies on them. */
export function closeAccountPages(): void {
  const root = navigationRef.current?.getRootState();
  const first = root?.routes.findIndex(({ name }) => CUSTOMERS_PAGES.includes(name)) ?? -1;
  if (!root || first < 1) return;
  navigationRef.current?.dispatch({ ...StackActions.pop(root.routes.length - first), target: root.key });
}

/** What has become of a payment, a check-in or the bag. Whoever misses it may wait for food that is not coming. */
const NEWS = ['CHECKIN_RESPONSE_MODAL', 'CHECKOUT_ERROR_MODAL', 'SESSION_END_MODAL'];

/** Opens a page, and leaves the news in front that the customer has not closed yet. Closing them leads to the page. */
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

/** Opens a page over the tabs, alone. Closing it leads back to where the customer was in them, such as a dish. */
export function openOverTabs({ over, params }: PageOverTabs): void {
  const root = navigationRef.current?.getRootState();
  if (!root?.routeNames.includes(over)) return;

  closeAllOverTabs();
  navigationRef.current?.dispatch({ ...StackActions.push(over, params), target: root.key });
}

/** Shows the home tab with whatever the customer has open there. */
export const returnToHome = () =>
  navigationRef.current?.dispatch({ ...TabActions.jumpTo('HOME_STACK'), target: tabsState()?.key });

export const openHome = () => openTab({ tab: 'HOME_STACK' });
export const openMenu = () => openTab({ tab: 'MENU_STACK' });
export const openBag = () => openTab({ tab: 'BAG_STACK' });
export const openRewards = () => openTab({ tab: 'REWARDS_STACK' });
export const openOrders = () => openTab({ tab: 'ORDERS_STACK' });

export const openDeals = () => openTab({ tab: OFFERS_TAB });
