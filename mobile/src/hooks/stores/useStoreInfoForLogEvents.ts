import { type AddedLine, mParticleViewPDP } from '../../analytics/customerData/commerceEvents';
import { logAddMultipleItemsToBag, logAddToBagEvent } from '../../analytics/events/bag';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

type ViewedProduct = { displayName: string; productId: string; totalPrice?: number; quantity: number };

/** Log functions that already carry the chosen store. */
export function useStoreInfoForLogEvents() {
  const storeId = useAppSelector(select.user.storeId);
  const storeName = useAppSelector(select.user.storeName);
  const disableMParticle = useAppSelector(
    (state) => select.applicationConfig.configSelector(state).disableMParticle ?? false,
  );

  return {
    logProductAddToBag: (line: AddedLine) => logAddToBagEvent(line, { storeId, storeName, disableMParticle }),

    logMultipleProductsAddToBag: (lines: readonly AddedLine[]) =>
      logAddMultipleItemsToBag(lines, { storeId, storeName, disableMParticle }),

    viewPdpWithMParticle: ({ displayName, productId, totalPrice, quantity }: ViewedProduct) =>
      void mParticleViewPDP({
        item_id: productId,
        item_name: displayName,
        item_price: totalPrice || 0,
        quantity,
        store_id: storeId,
        store_name: storeName,
        disableMParticle,
      }),
  };
}
