/*
 * Builds the page of a single product and passes its parts to `MervosPageLayout`. The choices live
 * in `useProductModifiers`, and the price, favorite, warnings, nutrition and bag line are derived
 * from its `selectedModifiers`. Edits come back through `onModifiersChange`, whether from the
 * modify screen, the list for a missing choice or the sold-out warning. A change of size goes
 * another way: `carryTo` gets the new size's groups before the page moves to that size.
 */
import { type RootState, roundToCents, useEditableModifiers, useProductModifiers } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { EModalScreens } from '../../../config/navigation/routes';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useSelectedItemPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useMissingChoice } from '../../../hooks/product/useMissingChoice';
import { useProductSizeForNotice } from '../../../hooks/product/useProductSizeForNotice';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { size } from '../../../theme/textStyle';
import { lineAvailabilityOf } from '../../../utils/bag/lineProblems';
import { canBeMade } from '../../../utils/product/availability';
import { filterSelectedModifiers } from '../../../utils/product/modifierGroups';
import { createRemovalTest } from '../../../utils/product/selectionAvailability';
import { MakeItAMealButton } from '../shared/MakeItAMealButton';
import type { ProductPageProps } from '../shared/ProductPageProps';
import { checkAllSizesAvailability, productAvailabilityOf } from '../shared/pageRules';
import { SoldOutModifiersWarning } from '../shared/SoldOutModifiersWarning';
import { findUnofferedChoices, withUnofferedChoices } from '../shared/unofferedChoices';
import { useLastKnown } from '../shared/useLastKnownProduct';
import { usePageAnalytics } from '../shared/usePageAnalytics';
import { usePageProduct } from '../shared/usePageProduct';
import { useSaveLine } from '../shared/useSaveLine';
import { useSizeAndMealNavigation } from '../shared/useSizeAndMealNavigation';
import { dealPriceOf, dealTotalOf } from './dealPrice';
import { MervosPageLayout } from './MervosPageLayout';

export function SingleProductDetailsScreenMervos({ route: { params } }: ProductPageProps) {
  const { id, lineItemId } = params;
  // `getState` reads the store at the moment of a press. The groups of a size are needed only
  // then, so the page doesn't subscribe to them for every size.
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const { product, products, name, quantifier, sizes, lowestPrice, takesOrders, isOutOfHours, savedModifiers } =
    usePageProduct(params);
  // If a newly selected restaurant doesn't sell this size, `carryTo` still needs the last known modifier groups.
  const groups = useLastKnown(useAppSelector(select.product.filledModifiersWithModifiers(id)), !!products[id]);
  const offer = useAppSelector(select.user.offerById(params.offer));
  const { choice, selectedModifiers, onModifiersChange, carryTo } = useProductModifiers(
    groups,
    savedModifiers,
    createRemovalTest(products),
  );
  useIgnoreSecondBackAfterChange(choice);
  // The summary starts from the same `lowestPrice` that is saved with the line, so the page and
  // the bag use one base price.
  const summary = useSelectedItemPriceAndCalories({ id, selectedModifiers, price: lowestPrice.price });
  const isEditable = useEditableModifiers(groups);
  const itemSize = useProductSizeForNotice(id);
  const { hasMeal, showMeal, showSize } = useSizeAndMealNavigation(params);
  const saveLine = useSaveLine(params);
  const { logProductAddToBag } = useStoreInfoForLogEvents();

  const { displayName } = product;
  const {
    productQuantity,
    isProductQuantifierEnabled: hasStepper,
    isProductMaxQuantityReached: isAtLimit,
  } = quantifier;
  // The favorite is matched by the modifiers filtered against the product's groups, while the bag
  // line below gets `selectedModifiers` unfiltered.
  const heart = useFavoriteHeart({
    productId: id,
    displayName,
    quantity: productQuantity,
    modifierGroups: filterSelectedModifiers(selectedModifiers, groups),
  });
  const logAddition = usePageAnalytics(params, {
    quantity: productQuantity,
    price: summary.totalPrice,
    isFavorite: heart.isAddedToFavorites,
  });

  // `canBeMade` looks at the product itself, and the next line at its other sizes. Together with
  // the opening hours they give one `state`, which the layout and the button bar both use, so the
  // two can't disagree.
  const isAvailable = canBeMade(id, products);
  const isAnotherSizeAvailable = checkAllSizesAvailability(sizes, products);
  const state = productAvailabilityOf({ isOutOfHours, isAvailable, isAnotherSizeAvailable });
  // This checks the present choices and not only the product. A product can be available and still
  // need a change, for example because a chosen topping has sold out.
  const needsChange =
    lineAvailabilityOf({ productId: id, modifierGroups: selectedModifiers }, products) === 'needsChange';
  // The list holds a single product, so the callback can ignore its first argument and pass on
  // only the new selection.
  const missingChoice = useMissingChoice([{ id, selectedModifiers }], (_, selection) => onModifiersChange(selection));

  // `base` is the price without modifiers and `withModifiers` includes them, so `dealPriceOf` gets
  // both to work with. The result is for one item and may be missing, as the fallback in `save`
  // shows.
  const dealPrice = dealPriceOf(offer, id, { base: lowestPrice.price, withModifiers: summary.totalPrice });
  // The product is rounded because floating-point results can carry a tiny remainder, such as
  // 0.30000000000000004 for 3 times 0.1.
  const total = roundToCents(summary.totalPrice * productQuantity);
  const dealTotal = dealTotalOf(offer, productQuantity, { regular: summary.totalPrice, deal: dealPrice });

  const modify = () => navigation.navigate(EModalScreens.PRODUCT_MODIFY, { id, selectedModifiers, onModifiersChange });
  // The meal page gets the present modifiers and the quantity, so the customer doesn't have to
  // enter them again.
  const makeItAMeal = () => showMeal(selectedModifiers, productQuantity);

  function changeSize(sizeId: string) {
    // Pressing the current size does nothing. Without this check, the choices would be carried
    // over to their own groups and the page would be opened again.
    if (sizeId === id) return;
    // The new groups must be looked up by `sizeId`, because `groups` still belongs to the old size
    // during this render. The choices are carried over before `showSize` moves the page.
    carryTo(select.product.filledModifiersWithModifiers(sizeId)(getState()));
    showSize(sizeId);
  }

  function save() {
    // `price` and `priceType` come from the same `lowestPrice` and belong together. The line holds
    // the price of one item without modifiers, while the notice shows the total for the quantity.
    const outcome = saveLine({
      line: {
        price: lowestPrice.price,
        priceType: lowestPrice.type,
        quantity: productQuantity,
        modifierGroups: selectedModifiers,
      },
      notice: { name: displayName, price: total, discount: dealTotal, itemSize },
      isAtLimit,
    });
    // Editing a line that is already in the bag gives `updated` and is not logged as an addition.
    // The event below is logged either way.
    if (outcome !== 'updated') logAddition();
    // The deal price is logged if there is one. Because of `??`, a deal price of 0 is logged as 0
    // and is not replaced by the regular price.
    logProductAddToBag({
      displayName,
      productId: id,
      price: dealPrice ?? summary.totalPrice,
      quantity: productQuantity,
    });
  }

  // The meal offer appears in one of two places. With a quantity stepper it is a button beside the
  // modify button, and without one it goes to the button bar as `onUpgradePress`, so both never
  // show together. The sold-out warning waits until no choice is missing, because the main button
  // then asks for that choice first. If `choice` is empty, no unoffered choices are looked up for
  // the subtitle.
  return (
    <MervosPageLayout
      productId={id}
      name={name}
      subtitles={{
        price: summary.totalPrice,
        discountPrice: dealPrice,
        calories: summary.totalCalories,
        modifications: withUnofferedChoices(
          summary.modifiersString,
          choice ? findUnofferedChoices(choice, groups, products) : [],
        ),
      }}
      heart={heart}
      sizes={sizes}
      onSizePress={changeSize}
      state={state}
      includedProductId={id}
      nutrition={<NutritionInfos productId={id} modifierGroups={selectedModifiers} />}
      buttons={{
        lineItemId,
        quantifier,
        total,
        dealTotal,
        needsChange,
        missingChoice,
        onSave: save,
        onUpgradePress: hasMeal && isAvailable && !hasStepper ? makeItAMeal : undefined,
      }}
    >
      <View style={styles.actions}>
        {isEditable && takesOrders ? (
          <UnderlinedButton
            text={t('menu.productDetails.modify', { productKind: product.productKind }).trim()}
            testID="PDP Modify Button"
            onPress={modify}
            textStyle={styles.modifyText}
            style={styles.action}
          />
        ) : null}
        {hasMeal && hasStepper && takesOrders ? (
          <MakeItAMealButton onPress={makeItAMeal} style={styles.action} />
        ) : null}
      </View>
      {needsChange && !missingChoice ? (
        <SoldOutModifiersWarning productId={id} selection={selectedModifiers} onChange={onModifiersChange} />
      ) : null}
    </MervosPageLayout>
  );
}

/**
 * Both buttons have `flex: 1` and the same height, so they share the row equally, and a single
 * button takes its full width.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 10, marginTop: 12 },
  action: { flex: 1, height: MEDIUM_BUTTON_HEIGHT },
  modifyText: size(16, 22),
});
