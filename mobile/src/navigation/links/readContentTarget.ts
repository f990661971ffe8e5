import { idAt, isRecord, textAt } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ERewardsOption } from '../../config/constants/rewards';
import { isPageOfThisBrand } from '../../config/navigation/brandPages';
import type { PageOverTabs, TabTarget } from '../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { FIRST_SCREENS, STACK_ROUTES } from '../../config/navigation/stackRoutes';
import type { PageTarget } from '../../store/openPage';
import { readContentPage } from './readContentPage';

// Only `DEALS_STACK` has a different name in the app.
const toRouteName = (name: string) => (name === 'DEALS_STACK' ? EAppRoutes.ROOT_DEALS_STACK : name);

const findRewardsView = (name?: string) => Object.values(ERewardsOption).find((view) => view === name);

const PRODUCT_PAGE = /^(SINGLE|COMBO)_PRODUCT_DETAILS$/;

const includesName = (routes: readonly string[], name: string) => routes.includes(name);

const isTab = (name: string): name is TabTarget['tab'] => Object.hasOwn(FIRST_SCREENS, name);

const isStack = (name: string): name is keyof typeof STACK_ROUTES => Object.hasOwn(STACK_ROUTES, name);

const isTabTarget = (target: { tab: TabTarget['tab']; pages?: { name: string }[] }): target is TabTarget =>
  !!target.pages?.every(({ name }) => includesName(STACK_ROUTES[target.tab], name));

const isPageOverTabs = (target: { over: string; params?: unknown }): target is PageOverTabs =>
  Object.hasOwn({ ...EAppRoutes, ...EModalScreens }, target.over);

function getTargetInStack(
  stack: keyof typeof STACK_ROUTES,
  name: string,
  contentParams: unknown,
): PageTarget | undefined {
  const page = includesName(STACK_ROUTES[stack], name) ? readContentPage(name, contentParams) : undefined;
  if (!page) return undefined;
  if (!isTab(stack)) return getTargetOverTabs(stack, { screen: name, params: page.params });
  if (includesName(FIRST_SCREENS[stack], name)) return { tab: stack };
  const target = { tab: stack, pages: [page] };
  return isTabTarget(target) ? target : undefined;
}

function getTargetOverTabs(over: string, params?: object): PageTarget | undefined {
  const target = { over, params };
  return isPageOverTabs(target) && isPageOfThisBrand(over) ? target : undefined;
}

function readNestedRoutes(name: string, params: unknown): { routes: string[]; contentParams: object } {
  const own = isRecord(params) ? params : {};
  const screen = textAt(own, 'screen');
  if (!screen) return { routes: [name], contentParams: own };
  const inner = readNestedRoutes(screen, own.params);
  // Merge the parameters of all nested routes, because the back end may put an id into any of these routes.
  return { routes: [name, ...inner.routes], contentParams: { ...own, ...inner.contentParams } };
}

/** Returns `undefined` if the app can't open what the content from the back end links to. */
export function readContentTarget(name: string, params?: unknown): PageTarget | undefined {
  const { routes, contentParams } = readNestedRoutes(name, params);
  const activeTab = [...routes, textAt(contentParams, 'activeTab')]
    .flatMap((route) => findRewardsView(route) ?? [])
    .at(-1);
  if (activeTab) return { tab: 'REWARDS_STACK', params: { activeTab } };
  // Look for a product first, because the parameters of a product's page can also name its category.
  const productOfPage = routes.some((route) => PRODUCT_PAGE.test(route)) ? idAt(contentParams, 'id') : undefined;
  const product = productOfPage ?? idAt(contentParams, 'productNavObj', 'productId');
  if (product) return { product };
  const categoryId =
    idAt(contentParams, 'category', 'categoryId') ?? idAt(contentParams, 'productNavObj', 'categoryId');
  if (categoryId) return { tab: 'MENU_STACK', params: { productNavObj: { categoryId } } };

  const [outer, screen] = routes.filter((route) => route !== EAppRoutes.APP_TABS).slice(-2);
  if (!outer) return undefined;
  // Only Mervos has a page that lists the deals. The other brands open the rewards tab instead.
  const isDealsList = outer === 'DEALS_STACK' && screen !== 'DEAL_DETAILS';
  if (isDealsList && !isBrandIn(BRAND_IDS.Mervos)) return { tab: 'REWARDS_STACK' };

  const route = toRouteName(outer);
  if (isStack(route)) {
    if (screen) return getTargetInStack(route, screen, contentParams);
    return isTab(route) ? { tab: route } : getTargetOverTabs(route);
  }
  const stack = Object.keys(STACK_ROUTES)
    .filter(isStack)
    .find((each) => includesName(STACK_ROUTES[each], outer));
  if (stack) return getTargetInStack(stack, outer, contentParams);
  const page = readContentPage(outer, contentParams);
  return page && getTargetOverTabs(outer, page.params);
}
