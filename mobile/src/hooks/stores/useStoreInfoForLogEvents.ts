import { type AddedLine, mParticleViewPDP } from '../../analytics/customerData/commerceEvents';
import { logAddMultipleItemsToBag, logAddToBagEvent } from '../../analytics/events/bag';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

type ViewedProduct = { displayName: string; productId: string; totalPrice?: number; quantity: number };

/** Logs only in mParticle. Other analytics services need separate calls, such as `logAddToBag`. */
export function useStoreInfoForLogEvents() {
  const place = useAppSelector(select.analytics.storeForCustomerData);

  return {
    logProductAddToBag: (line: AddedLine) => logAddToBagEvent(line, place),

    logMultipleProductsAddToBag: (lines: readonly AddedLine[]) => logAddMultipleItemsToBag(lines, place),

    viewPdpWithMParticle: ({ displayName, productId, totalPrice, quantity }: ViewedProduct) =>
      void mParticleViewPDP({
        item_id: productId,
        item_name: displayName,
        item_price: totalPrice || 0,
        quantity,
        store_id: place.storeId,
        store_name: place.storeName,
        disableMParticle: place.disableMParticle,
      }),
  };
}
