import { KETCH_OPTIONS, withConsent } from '@corvane/core';
import { attribution } from '@corvane/platform';

/** Such as "item/123". */
export const toCanonicalId = (productId?: string) => (productId ? `item/${productId}` : '');

/** Without a `contentId`, the `contentProperties` aren't sent. */
export const logBranchIOEvent = (type: string, eventData: object, contentProperties: object = {}, contentId?: string) =>
  withConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING, async () => {
    const items = contentId
      ? [await attribution.createContentItem(toCanonicalId(contentId), { ...contentProperties })]
      : undefined;
    await attribution.logEvent(type, items, eventData);
  });
