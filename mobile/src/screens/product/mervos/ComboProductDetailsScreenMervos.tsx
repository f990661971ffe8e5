/*
 * Builds the page of a Mervos combo from two sources: `usePageProduct` gives the product, its
 * sizes and the quantity, and `useCombo` holds the chosen items. Prices, the favorite, analytics
 * and the bag line are derived from these on each render. `MervosPageLayout` decides which parts
 * are visible, and `ChildProductsGroup` lets the customer edit the items through the same `combo`
 * object.
 */
import { roundToCents } from '@corvane/core';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useProductSizeForNotice } from '../../../hooks/product/useProductSizeForNotice';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { lineAvailabilityOf } from '../../../utils/bag/lineProblems';
import { canBeMade } from '../../../utils/product/availability';
import { ChildProductsGroup } from '../combo/ChildProductsGroup';
import { useCombo } from '../combo/useCombo';
import type { ProductPageProps } from '../shared/ProductPageProps';
import { checkAllSizesAvailability, productAvailabilityOf } from '../shared/pageRules';
import { usePageAnalytics } from '../shared/usePageAnalytics';
import { usePageProduct } from '../shared/usePageProduct';
import { useSaveLine } from '../shared/useSaveLine';
import { dealPriceOf, dealTotalOf } from './dealPrice';
import { MervosPageLayout } from './MervosPageLayout';

export function ComboProductDetailsScreenMervos({ route: { params } }: ProductPageProps) {
  const { id, lineItemId } = params;
  const { product, products, name, quantifier, sizes, isOutOfHours } = usePageProduct(params);
  const combo = useCombo(params);
  const offer = useAppSelector(select.user.offerById(params.offer));
  // The sum of the default items' prices, because a Mervos combo costs as much as its items.
  const basePrice = useAppSelector((state) => select.product.basePriceAndCalories(id)(state).price ?? 0);
  const itemSize = useProductSizeForNotice(id, true);
  const saveLine = useSaveLine(params);
  const { logProductAddToBag } = useStoreInfoForLogEvents();

  const { displayName, defaultPrice = 0 } = product;
  // `childItems` has no entries for empty slots, so the favorite, analytics and the bag line get
  // chosen items only.
  const { childItems, summary } = combo;
  const { productQuantity, isProductMaxQuantityReached: isAtLimit } = quantifier;
  // Rounding is needed because floating-point products are inexact. For example, 1.1 times 3 gives
  // 3.3000000000000003.
  const total = roundToCents(summary.totalPrice * productQuantity);
  // The deal price is for one combo, while `dealTotal` below also takes the quantity into account.
  const dealPrice = dealPriceOf(offer, id, { base: basePrice, withModifiers: summary.totalPrice });
  const dealTotal = dealTotalOf(offer, productQuantity, { regular: summary.totalPrice, deal: dealPrice });

  const heart = useFavoriteHeart({ productId: id, displayName, quantity: productQuantity, childItems });
  const logAddition = usePageAnalytics(params, {
    quantity: productQuantity,
    price: summary.totalPrice,
    selectedChildProducts: childItems,
    isFavorite: heart.isAddedToFavorites,
  });

  const isAvailable = canBeMade(id, products);
  const isAnotherSizeAvailable = checkAllSizesAvailability(sizes, products);
  const state = productAvailabilityOf({ isOutOfHours, isAvailable, isAnotherSizeAvailable });

  function save() {
    // The line gets the product's `defaultPrice`, or 0 if it has none, together with the items.
    // The notice shows the customer the total for the whole quantity instead.
    const outcome = saveLine({
      line: { price: defaultPrice, quantity: productQuantity, childItems },
      notice: { name: displayName, price: total, discount: dealTotal, itemSize },
      isAtLimit,
    });
    // `saveLine` must run before this, because its outcome tells whether an existing line was
    // updated. An update is not logged as an addition, but the call below runs after every save.
    if (outcome !== 'updated') logAddition();
    logProductAddToBag({ displayName, productId: id, price: summary.totalPrice, quantity: productQuantity });
  }

  // `needsChange` is checked for the combo and its items as one line. The button bar ignores it
  // while `missingChoice` is set, so that the button can still open the list for that choice.
  return (
    <MervosPageLayout
      productId={id}
      name={name}
      subtitles={{ ...combo.subtitles, discountPrice: dealPrice }}
      heart={heart}
      sizes={sizes}
      onSizePress={combo.showSize}
      state={state}
      includedProductId={combo.fixedProductId}
      nutrition={<NutritionInfos childItems={childItems} />}
      buttons={{
        lineItemId,
        quantifier,
        total,
        dealTotal,
        needsChange: lineAvailabilityOf({ productId: id, childItems }, products) === 'needsChange',
        missingChoice: combo.missingChoice,
        onSave: save,
      }}
    >
      <ChildProductsGroup combo={combo} />
    </MervosPageLayout>
  );
}
