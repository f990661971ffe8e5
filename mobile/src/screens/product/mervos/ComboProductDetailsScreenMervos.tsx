import { roundToCents } from '@corvane/core';
import { ANALYTICS_PLACEMENT } from '../../../analytics/vocabulary/parameterValues';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useNoticeSize } from '../../../hooks/product/useNoticeSize';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { hasPreselectedModifiersAvailable } from '../../../utils/product/availability';
import { checkChildProductsForAvailability, isChildItemsAvailable } from '../../../utils/product/orderability';
import { ChildProductsGroup } from '../combo/ChildProductsGroup';
import { useCombo } from '../combo/useCombo';
import type { ProductPageProps } from '../shared/ProductPageProps';
import { usePageAnalytics } from '../shared/usePageAnalytics';
import { usePageProduct } from '../shared/usePageProduct';
import { useProductQuantifier } from '../shared/useProductQuantifier';
import { useSaveLine } from '../shared/useSaveLine';
import { MervosPageLayout } from './MervosPageLayout';

export function ComboProductDetailsScreenMervos({ route: { params } }: ProductPageProps) {
  const { id, lineItemId } = params;
  const { product, products, name, sizes } = usePageProduct(params);
  const combo = useCombo(params);
  const quantity = useProductQuantifier(params.quantity, id, lineItemId);
  const itemSize = useNoticeSize(id, true);
  const saveLine = useSaveLine(params);
  const { logProductAddToBag } = useStoreInfoForLogEvents();

  const { displayName, defaultPrice = 0 } = product;
  const { childItems, summary } = combo;
  const { productQuantity, isProductMaxQuantityReached: isAtLimit } = quantity;
  const total = roundToCents(summary.totalPrice * productQuantity);

  const heart = useFavoriteHeart(
    { productId: id, displayName, quantity: productQuantity, childItems },
    ANALYTICS_PLACEMENT.PDP,
  );
  const logAddition = usePageAnalytics(params, {
    quantity: productQuantity,
    price: total,
    selectedChildProducts: childItems,
    isFavorite: heart.isAddedToFavorites,
  });

  const canBeMade = (size: typeof product) => !!size.isAvailable && isChildItemsAvailable(size.childProducts, products);
  const isOrderable = canBeMade(product);
  const isAnotherSizeOrderable = sizes.some(canBeMade);

  function save() {
    const outcome = saveLine({
      line: { price: defaultPrice, quantity: productQuantity, childItems },
      notice: { name: displayName, price: total, itemSize },
      isAtLimit,
    });
    if (!outcome) return;
    if (outcome !== 'updated') logAddition();
    logProductAddToBag({ displayName, productId: id, price: summary.totalPrice, quantity: productQuantity });
  }

  return (
    <MervosPageLayout
      productId={id}
      name={name}
      subtitles={combo.subtitles}
      heart={heart}
      sizes={sizes}
      onSizePress={combo.showSize}
      isOrderable={isOrderable}
      isAnotherSizeOrderable={isAnotherSizeOrderable}
      includedProductId={combo.fixedProductId}
      nutrition={<NutritionInfos childProductsIDs={childItems.map(({ productId }) => productId)} />}
      buttons={{
        lineItemId,
        quantity,
        total,
        hasAllModifiers: hasPreselectedModifiersAvailable(summary.modifiersString),
        hasUnavailableChild: checkChildProductsForAvailability(childItems, combo.slots),
        onSave: save,
      }}
    >
      <ChildProductsGroup combo={combo} />
    </MervosPageLayout>
  );
}
