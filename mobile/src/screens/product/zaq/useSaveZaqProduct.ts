import { roundToCents, useProductLevelDisplayName } from '@corvane/core';
import { logAddToBag } from '../../../analytics/events/bag';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { listNameOf } from '../../../components/productPage/productOrigin';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useDeeplinkData } from '../../../hooks/app/useDeeplinkData';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { useHideProductPrice } from '../../../hooks/experiments/useHideProductPrice';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { useProductSizeForNotice } from '../../../hooks/product/useProductSizeForNotice';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { usePageAnalytics } from '../shared/usePageAnalytics';
import type { ProductQuantifier } from '../shared/useProductQuantifier';
import { useSaveLine } from '../shared/useSaveLine';
import type { ZaqSelection } from './useZaqSelection';
import { validateAndAddExtraItems } from './validateAndAddExtraItems';

type PageValues = { selection: ZaqSelection; quantifier: ProductQuantifier; unitPrice: number; isFavorite: boolean };

/** Also adds the extras as separate lines. */
export function useSaveZaqProduct(
  params: ProductDetailsParams,
  { selection, quantifier, unitPrice, isFavorite }: PageValues,
) {
  const { id: productId, lineItemId, from } = params;
  const { extras } = selection;
  const { productQuantity, editedQuantity, isProductMaxQuantityReached: isAtLimit } = quantifier;
  const product = useAppSelector(select.product.byId(productId));
  const { price, type: priceType } = useAppSelector(select.product.lowestPrice(productId));
  const name = useProductLevelDisplayName(productId);
  const itemSize = useProductSizeForNotice(productId);
  const hidesPrice = useHideProductPrice();
  const limits = useMoreProductsDisabled();
  const saveLine = useSaveLine(params);
  const getProductData = useGetProductData({ withDiscounts: false });
  const link = useDeeplinkData();
  const { logProductAddToBag, logMultipleProductsAddToBag } = useStoreInfoForLogEvents();
  const logAddition = usePageAnalytics(params, {
    quantity: productQuantity,
    price: unitPrice,
    selectedModifiers: selection.handler.modifiers,
    isFavorite,
  });

  return () => {
    const line = {
      displayName: product.displayName,
      price,
      priceType,
      quantity: productQuantity,
      modifierGroups: selection.lineGroups,
      listName: listNameOf(from),
    };
    // `validateAndAddExtraItems` ignores the quantity of an extra, so pass an extra with a quantity of 2 twice.
    const { updatedExtraProducts, isExtraItemMaxLimitReached } = validateAndAddExtraItems(
      extras.flatMap((extra) => Array.from({ length: extra.quantity }, () => extra)),
      { ...limits, productId, productQuantity, editedQuantity },
    );

    const outcome = saveLine({
      line,
      notice: { name, itemSize, price: hidesPrice ? undefined : roundToCents(unitPrice * productQuantity) },
      isAtLimit,
      extras: { lines: updatedExtraProducts, reachedLimit: isExtraItemMaxLimitReached },
    });

    if (outcome !== 'updated') logAddition();
    const reported = { ...line, productId, price: unitPrice };
    if (extras.length === 0) {
      logProductAddToBag(reported);
    } else if (outcome !== 'notSaved') {
      const added = updatedExtraProducts.filter((extra) => extra.quantity > 0);
      for (const { modifierGroups: selectedModifiers, ...extra } of added) {
        logAddToBag(
          getProductData({ ...extra, selectedModifiers, lineItemId, listName: ANALYTICS_PLACEMENT.PDP }),
          link,
        );
      }
      logMultipleProductsAddToBag([...added, reported]);
    }
  };
}
