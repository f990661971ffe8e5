import { idAt, ignoreErrors, textAt } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { DEALS, DEEP_LINK } from '../../config/constants/campaigns';
import type { PageTarget } from '../../store/openPage';

/** A campaign comes from outside: these are the only pages that it may ask for. */
const PRODUCT_PAGES = /^(single|combo)_product_details$/i;

/** Where the key-value pairs of an in-app campaign's button point. */
export function getCampaignTarget(pairs: unknown, { hasDeals }: { hasDeals: boolean }): PageTarget | undefined {
  const product = idAt(pairs, 'product_id');
  const categoryId = idAt(pairs, 'category_id');

  if (product && PRODUCT_PAGES.test(textAt(pairs, 'product_category') ?? '')) return { product };
  if (categoryId) return { tab: 'MENU_STACK', params: { productNavObj: { categoryId } } };
  if (textAt(pairs, 'campaign_type')?.toUpperCase() !== DEALS) return undefined;
  return { tab: hasDeals ? 'DEAL_STACK' : 'REWARDS_STACK' };
}

/** The link comes back through the app's deep-link intake, like any other. */
export function openCampaignLink({ type, url }: { type?: string; url?: string }): void {
  if (type === DEEP_LINK && url) void ignoreErrors(() => attribution.openLink(url));
}
