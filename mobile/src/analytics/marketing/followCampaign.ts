import { quietly, textAt } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { DEALS, DEEP_LINK } from '../../config/constants/campaigns';
import { ERewardsOption } from '../../config/constants/rewards';
import { navigationRef } from '../../config/navigation/navigationRef';
import { EAppTabsRoutes, EDealsScreens, EMenuTabScreens, ERewardsScreens } from '../../config/navigation/routes';

/** A campaign comes from outside: these are the only routes that it may name. */
const PRODUCT_PAGES = [EMenuTabScreens.SINGLE_PRODUCT_DETAILS, EMenuTabScreens.COMBO_PRODUCT_DETAILS] as const;

type Customer = { hasDeals: boolean; isLoggedIn: boolean };

// Everywhere below, `pop` returns to a screen that is open already, in place of laying a second one on top.
function openOffers({ hasDeals, isLoggedIn }: Customer): void {
  const rewards = isLoggedIn ? ERewardsScreens.USER_REWARDS : ERewardsScreens.GUEST_USER_REWARDS;
  const params = { activeTab: ERewardsOption.REWARDS };
  if (hasDeals)
    navigationRef.current?.navigate(EAppTabsRoutes.DEAL_STACK, { screen: EDealsScreens.DEALS_LIST, pop: true });
  else navigationRef.current?.navigate(EAppTabsRoutes.REWARDS_STACK, { screen: rewards, params, pop: true });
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
      favHashCode: '',
      index: 0,
    });
  } else if (categoryId) {
    navigationRef.current?.navigate(EAppTabsRoutes.MENU_STACK, {
      screen: EMenuTabScreens.MENU,
      params: { productNavObj: { categoryId } },
      pop: true,
    });
  } else if (textAt(pairs, 'campaign_type')?.toUpperCase() === DEALS) {
    openOffers(customer);
  }
}

/** The link comes back through the app's deep-link intake, like any other. */
export function followCampaignClick({ type, url }: { type?: string; url?: string }): void {
  if (type === DEEP_LINK && url) void quietly(() => attribution.openLink(url));
}
