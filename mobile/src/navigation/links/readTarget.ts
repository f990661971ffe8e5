import { fieldAt, textAt } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ERewardsOption } from '../../config/constants/rewards';
import type { OverTarget, TabTarget } from '../../config/navigation/routeParams';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { FIRST_SCREENS, STACK_ROUTES } from '../../config/navigation/stackRoutes';
import type { Target } from '../../store/openPage';

type Named = { name: string; params?: unknown };

// The back end has another name for this stack.
const routeOf = (name: string) => (name === 'DEALS_STACK' ? EAppRoutes.ROOT_DEALS_STACK : name);

const rewardsViewOf = (name?: string) => Object.values(ERewardsOption).find((view) => view === name);

const holds = (routes: readonly string[], name: string) => routes.includes(name);

const isTab = (name: string): name is TabTarget['tab'] => Object.hasOwn(FIRST_SCREENS, name);

const isTabTarget = (target: { tab: TabTarget['tab']; pages?: Named[] }): target is TabTarget =>
  !!target.pages?.every(({ name }) => holds(STACK_ROUTES[target.tab], name));

const isOverTarget = (target: { over: string; params?: unknown }): target is OverTarget =>
  Object.hasOwn({ ...EAppRoutes, ...EModalScreens }, target.over);

function inTab(tab: TabTarget['tab'], { name, params }: Named): Target | undefined {
  if (/^(SINGLE|COMBO)_PRODUCT_DETAILS$/.test(name)) {
    const product = textAt(params, 'id');
    return product ? { product } : undefined;
  }
  if (holds(FIRST_SCREENS[tab], name)) return { tab };
  const target = { tab, pages: [{ name, params }] };
  return isTabTarget(target) ? target : undefined;
}

/** The place that a route's name and parameters from the back end stand for. */
export function readTarget(name: string, params?: unknown): Target | undefined {
  const screen = textAt(params, 'screen');
  const activeTab = rewardsViewOf(name) ?? rewardsViewOf(screen);
  if (activeTab) return { tab: 'REWARDS_STACK', params: { activeTab } };
  const categoryId = textAt(params, 'category', 'categoryId');
  if (categoryId) return { tab: 'MENU_STACK', params: { productNavObj: { categoryId } } };

  if (name === EAppRoutes.APP_TABS) return screen ? readTarget(screen, fieldAt(params, 'params')) : undefined;
  if (isTab(name)) return screen ? inTab(name, { name: screen, params: fieldAt(params, 'params') }) : { tab: name };
  // Only Mervos has the list of deals; every brand has a deal's details.
  const isDealsList = name === 'DEALS_STACK' && screen !== 'DEAL_DETAILS';
  if (isDealsList && !isBrandIn(BRAND_IDS.Mervos)) return { tab: 'REWARDS_STACK' };
  const [stack] = Object.entries(STACK_ROUTES).find(([, screens]) => holds(screens, name)) ?? [];
  if (stack && isTab(stack)) return inTab(stack, { name, params });
  const target = stack ? { over: stack, params: { screen: name, params } } : { over: routeOf(name), params };
  return isOverTarget(target) ? target : undefined;
}
