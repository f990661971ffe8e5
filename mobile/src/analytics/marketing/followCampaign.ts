import { idAt, ignoreErrors, textAt } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { DEALS, DEEP_LINK } from '../../config/constants/campaigns';
import type { PageTarget } from '../../store/openPage';

/** A campaign's button opens the page of `product_id` only if `product_category` matches this pattern. */
const PRODUCT_PAGES = /^(single|combo)_product_details$/i;

/**
 * Returns the page that a campaign's button opens, or `undefined` if it opens none. `pairs` are the campaign's
 * key-value pairs.
 */
export function getCampaignTarget(pairs: unknown, { hasDeals }: { hasDeals: boolean }): PageTarget | undefined {
  const product = idAt(pairs, 'product_id');
  const categoryId = idAt(pairs, 'category_id');

  if (product && PRODUCT_PAGES.test(textAt(pairs, 'product_category') ?? '')) return { product };
  if (categoryId) return { tab: 'MENU_STACK', params: { productNavObj: { categoryId } } };
  if (textAt(pairs, 'campaign_type')?.toUpperCase() !== DEALS) return undefined;
  return { tab: hasDeals ? 'DEAL_STACK' : 'REWARDS_STACK' };
}

/**
 * Opens a campaign's link, but only if `type` is `DEEP_LINK`. The link reaches the app through the deep-link service,
 * like any other deep link.
 */
export function openCampaignLink({ type, url }: { type?: string; url?: string }): void {
  if (type === DEEP_LINK && url) void ignoreErrors(() => attribution.openLink(url));
}
