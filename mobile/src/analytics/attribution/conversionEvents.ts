import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { attribution, EAttributionEvent } from '@corvane/platform';
import { isBrandIn } from '../../config/brand';
import { BRANCH_IO_ANALYTICS_COLLECTS_USER_ID } from '../../config/features/analytics';
import { logBranchIOEvent, toCanonicalId } from './logBranchIOEvent';

export type AttributedPurchase = {
  transaction_id: string | number;
  revenue?: number;
  currency?: string;
  tax?: number;
  /** The store id. */
  affiliation?: string;
  /** The customer id. */
  developer_identity?: string;
  // The deep link that may have led to the purchase:
  canonicalUrl?: string;
  title?: string;
  item_id?: string;
  http_referrer?: string;
};

/** Does nothing unless behavioral advertising is allowed. */
export const logBranchRegistrationEvent = ({ user_id, http_referrer }: { user_id: string; http_referrer: string }) =>
  logBranchIOEvent(EAttributionEvent.COMPLETE_REGISTRATION, {
    customData: {
      http_referrer,
      developer_identity: user_id,
      ...(isBrandIn(BRANCH_IO_ANALYTICS_COLLECTS_USER_ID) && { user_id }),
    },
  });

export const logBranchPurchaseEvent = (purchase: AttributedPurchase) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, async () => {
    const { canonicalUrl, title, currency, revenue, tax, affiliation, http_referrer, developer_identity } = purchase;
    const item = await attribution.createContentItem(toCanonicalId(purchase.item_id), { canonicalUrl, title });
    await attribution.logEvent(EAttributionEvent.PURCHASE, [item], {
      transactionID: String(purchase.transaction_id),
      currency,
      revenue,
      tax,
      affiliation,
      ...((http_referrer || developer_identity) && { customData: { http_referrer, developer_identity } }),
    });
  });
