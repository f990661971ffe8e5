import { quietly, textAt } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { DEALS, DEEP_LINK } from '../../config/constants/campaigns';
import { ERewardsOption } from '../../config/constants/rewards';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { RouteName } from '../../config/navigation/routeParams';
import { EAppTabsRoutes, EDealsScreens, EMenuTabScreens, ERewardsScreens } from '../../config/navigation/routes';

/** A campaign comes from outside: these are the only routes that it may name. */
const PRODUCT_PAGES = [EMenuTabScreens.SINGLE_PRODUCT_DETAILS, EMenuTabScreens.COMBO_PRODUCT_DETAILS] as const;

type Customer = { hasDeals: boolean; isLoggedIn: boolean };

// `pop` returns to a screen that is open already, in place of laying a second one on top.
const openInTab = (tab: EAppTabsRoutes, screen: RouteName, params?: object) =>
  navigationRef.current?.navigate(tab, { screen, params, pop: true });

function openOffers({ hasDeals, isLoggedIn }: Customer): void {
  const rewards = isLoggedIn ? ERewardsScreens.USER_REWARDS : ERewardsScreens.GUEST_USER_REWARDS;
  if (hasDeals) openInTab(EAppTabsRoutes.DEAL_STACK, EDealsScreens.DEALS_LIST);
  else openInTab(EAppTabsRoutes.REWARDS_STACK, rewards, { activeTab: ERewardsOption.REWARDS });
}

/** Goes where the key-value pairs of an in-app campaign's button point. */
export function followCampaignAction(pairs: unknown, customer: Customer): void {
  const productId = textAt(pairs, 'product_id');
  const productPage = PRODUCT_PAGES.find((page) => page === textAt(pairs, 'product_category')?.toUpperCase());
  const categoryId = textAt(pairs, 'category_id');

  if (productPage && productId) {
    navigationRef.current?.navigate(productPage, {
      id: productId,
      categoryValidity: [],
      from: false,
      favHashCode: '',
      index: 0,
    });
  } else if (categoryId) {
    openInTab(EAppTabsRoutes.MENU_STACK, EMenuTabScreens.MENU, { productNavObj: { categoryId } });
  } else if (textAt(pairs, 'campaign_type')?.toUpperCase() === DEALS) {
    openOffers(customer);
  }
}

/** The link comes back through the app's deep-link intake, like any other. */
export function followCampaignClick({ type, url }: { type?: string; url?: string }): void {
  if (type === DEEP_LINK && url) void quietly(() => attribution.openLink(url));
}
