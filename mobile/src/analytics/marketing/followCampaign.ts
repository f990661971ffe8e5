import { idAt, ignoreErrors, textAt } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { DEALS, DEEP_LINK } from '../../config/constants/campaigns';
import type { PageTarget } from '../../store/openPage';

/** A campaign opens the page of `product_id` only if its `product_category` matches. */
const PRODUCT_PAGES = /^(single|combo)_product_details$/i;

/** `pairs` are the campaign's key-value pairs. */
export function getCampaignTarget(pairs: unknown, { hasDeals }: { hasDeals: boolean }): PageTarget | undefined {
  const product = idAt(pairs, 'product_id');
  const categoryId = idAt(pairs, 'category_id');

  if (product && PRODUCT_PAGES.test(textAt(pairs, 'product_category') ?? '')) return { product };
  if (categoryId) return { tab: 'MENU_STACK', params: { productNavObj: { categoryId } } };
  if (textAt(pairs, 'campaign_type')?.toUpperCase() !== DEALS) return undefined;
  return { tab: hasDeals ? 'DEAL_STACK' : 'REWARDS_STACK' };
}

/** Only if `type` is `DEEP_LINK`. The deep-link service passes the link to the app. */
export function openCampaignLink({ type, url }: { type?: string; url?: string }): void {
  if (type === DEEP_LINK && url) void ignoreErrors(() => attribution.openLink(url));
}
