/*
 * Renders the page of a single product with its modifiers, wing choices and extras.
 * `useZaqSelection` holds the choices, and its `handler` goes to all three choosers, so a change
 * in one of them comes back through the next render into calories, sodium and the button. The
 * price of one product is worked out here and then handed to the save hook together with the
 * selection and the quantity. The button opens the store list, opens the group that still needs a
 * choice, or saves, depending on availability and on that group.
 */
import { type MenuProduct, roundToCents, sumOf } from '@corvane/core';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { NONE_STRING } from '../../../config/constants/menu';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useSelectedItemPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useBogoLabel } from '../../../hooks/product/useBogoLabel';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { canBeMade } from '../../../utils/product/availability';
import { openStoreList } from '../../../utils/stores/openLocations';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import type { ProductPageProps } from '../shared/ProductPageProps';
import { checkAllSizesAvailability, getButtonText, getProductSizes, productAvailabilityOf } from '../shared/pageRules';
import { withUnofferedChoices } from '../shared/unofferedChoices';
import { useLastKnown } from '../shared/useLastKnownProduct';
import { usePageProduct } from '../shared/usePageProduct';
import { useSizeAndMealNavigation } from '../shared/useSizeAndMealNavigation';
import { AddExtrasSection } from './extras/AddExtrasSection';
import { ModifiersGroupList } from './groups/ModifiersGroupList';
import { useSaveZaqProduct } from './useSaveZaqProduct';
import { useZaqSelection } from './useZaqSelection';
import { WingChooser } from './WingChooser';
import { ZaqPageLayout } from './ZaqPageLayout';

export function SingleProductDetailsScreenZAQ({ route: { params } }: ProductPageProps) {
  const { id, lineItemId } = params;
  const { product, products, name, quantifier, sizes, lowestPrice, isOutOfHours, savedModifiers } =
    usePageProduct(params);
  // An option whose id isn't in `products` is dropped: for ['a', 'b'] with only 'a' known, the
  // result holds one product. Without `optionProducts`, it stays undefined.
  const options = product.optionProducts?.flatMap((optionId) => products[optionId] ?? []);
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const selection = useZaqSelection(id, savedModifiers);
  const { hasMeal, showMeal, showSize } = useSizeAndMealNavigation(params);

  const { handler, incompleteGroup, lineGroups, extras } = selection;
  const {
    productQuantity,
    isProductQuantifierEnabled: hasStepper,
    isProductMaxQuantityReached: isAtLimit,
  } = quantifier;
  const bogoLabel = useBogoLabel({ productId: id }).pdp;
  // Provides the calories and the text of the modifications, from all chosen modifiers. The price
  // is built separately below, from `lineGroups` and `extras`.
  const summary = useSelectedItemPriceAndCalories({ id, selectedModifiers: handler.modifiers, bogoLabel });
  // `summary.totalPrice` lacks the product's own price, and can include sold-out modifiers.
  const priced = useSelectedItemPriceAndCalories({ id, selectedModifiers: lineGroups, price: lowestPrice.price });
  const unitPriceOf = useAppSelector(select.bag.unitPriceOf);
  // Extras are added on top of the price with `lineGroups`. For example, 8.50 plus two extras at
  // 1.25 makes 11.00, and a quantity of 2 makes a total of 22.00. Rounding before multiplying
  // keeps the total an exact multiple of the price shown for one.
  const price = roundToCents(priced.totalPrice + sumOf(extras, (extra) => unitPriceOf(extra) * extra.quantity));
  const total = roundToCents(price * productQuantity);
  const sodium = useAppSelector(select.product.sodiumContentWithSelectedModifiersById(id, handler.modifiers));
  const selections = useLastKnown(useNameWithSize(product, bogoLabel), !!products[id]);

  const heart = useFavoriteHeart({
    productId: id,
    displayName: product.displayName,
    quantity: productQuantity,
    modifierGroups: selection.favoriteGroups,
  });
  // Gets the price of one product including its extras, not `total`, because the quantity comes
  // along in `quantifier`.
  const save = useSaveZaqProduct(params, {
    selection,
    quantifier,
    unitPrice: price,
    isFavorite: heart.isAddedToFavorites,
  });

  const state = productAvailabilityOf({
    isOutOfHours,
    isAvailable: canBeMade(id, products),
    isAnotherSizeAvailable: checkAllSizesAvailability(getProductSizes(sizes, options), products),
  });
  const isAvailable = state === 'orderable';
  // A product without `isSaleable` counts as for sale. Only an explicit false rules it out.
  const isForSale = isAvailable && product.isSaleable !== false;
  const groupToChoose = isForSale ? incompleteGroup : undefined;
  // Other states that aren't orderable, such as `otherSize`, don't lead to the stores. They leave
  // the button disabled through `isForSale`.
  const leadsToStores = state === 'soldOut';
  // The limit blocks the button only for a new line on a page without a stepper. With a stepper,
  // or while editing, the customer can still save at the limit.
  const isBlockedByLimit = isAtLimit && !hasStepper && lineItemId === undefined;

  function changeSize(sizeId: string) {
    // Pressing the current size must not get as far as the reset, which would discard the
    // customer's choices.
    if (sizeId === id) return;
    selection.resetToDefaults();
    showSize(sizeId);
  }

  // When the product is sold out, the button stays enabled although nothing is for sale, so that
  // case comes first. Otherwise the button is disabled unless the product is for sale, so `save`
  // is meant for a product whose groups are complete.
  function onActionPress() {
    if (leadsToStores) openStoreList();
    else if (groupToChoose) selection.openGroup(groupToChoose);
    else save();
  }

  // The total and the stepper appear only when no group is incomplete. Until then, the button
  // names the group to choose. The choosers wait for a chosen store, while the rest of the page
  // also shows without one.
  return (
    <ZaqPageLayout
      productId={id}
      name={product.parentName || name}
      subtitles={{
        price,
        calories: summary.totalCalories,
        selections,
        modifications: withUnofferedChoices(summary.modifiersString, selection.unofferedChoices),
      }}
      heart={{ ...heart, lessThanMinModifierGroup: !!incompleteGroup }}
      sizes={sizes}
      options={options}
      onSizePress={changeSize}
      state={state}
      sodium={sodium}
      includedProductId={id}
      buttonBar={
        <ProductDetailsButtonGroup
          actionText={
            groupToChoose
              ? t('menu.productDetails.chooseModifier', { groupName: groupToChoose.displayName })
              : getButtonText(state, lineItemId)
          }
          onActionPress={onActionPress}
          isOnActionDisabled={!leadsToStores && (isBlockedByLimit || !isForSale)}
          price={isAvailable && !incompleteGroup ? total : undefined}
          quantifier={isForSale && !incompleteGroup ? quantifier : undefined}
          onUpgradePress={hasMeal && isAvailable ? () => showMeal(handler.modifiers) : undefined}
        />
      }
    >
      {hasStore ? (
        <AfterFirstPaint>
          <ModifiersGroupList productId={id} groups={selection.inlineGroups} handler={handler} />
          <WingChooser groups={selection.groups} handler={handler} />
          <AddExtrasSection groups={selection.extrasGroups} handler={handler} onAddPress={selection.openGroup} />
        </AfterFirstPaint>
      ) : null}
    </ZaqPageLayout>
  );
}

/** For example, returns "Bone-In Wings (6 +6 free)". */
function useNameWithSize({ displayName = '', size }: Partial<MenuProduct>, bogoLabel: string) {
  // Hooks must run on every render, so the name is looked up even when there is no size.
  const sizeName = useAppSelector(select.menu.sizeGroupName(size));
  // The size counts as missing if either its id or its name is the "none" text in any letter case.
  // The BOGO label is then left out as well.
  const hasSize = !!size && ![size, sizeName].some((text) => text.toLowerCase() === NONE_STRING);
  // Without a label, `trim` removes the space after the size name, giving "Bone-In Wings (6)".
  return hasSize ? `${displayName} (${`${sizeName} ${bogoLabel}`.trim()})` : displayName;
}
