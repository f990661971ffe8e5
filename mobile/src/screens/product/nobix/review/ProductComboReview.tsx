/*
 * Lets the customer check a combo slot by slot, then adds it to the bag or updates the line
 * already there. The selections live in a draft, which comes with the route or is built here from
 * the line's earlier child products. Each render derives the choices, prices, stock and missing
 * choice from that draft, and the slots write their changes back to it, so the totals and the
 * button follow. Saving hands the result to the bag, and closes the combo's modals before going
 * anywhere else.
 */
import { roundToCents, sumOf } from '@corvane/core';
import { ParagraphSmall, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT } from '../../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../../analytics/experiments/useOptimizelyDecision';
import { AddFavoriteItem } from '../../../../components/favorites/AddFavoriteItem';
import { listNameOf } from '../../../../components/productPage/productOrigin';
import type { ComboDraft } from '../../../../config/navigation/params/product';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { EMenuTabScreens } from '../../../../config/navigation/routes';
import { useFavoriteHeart } from '../../../../hooks/favorites/useFavoriteHeart';
import { useGetProductData } from '../../../../hooks/product/useGetProductData';
import { useMissingChoiceOfCombo } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useModalPageHeader } from '../../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { lineAvailabilityOf } from '../../../../utils/bag/lineProblems';
import { comboItemsForFavorite } from '../../../../utils/favorites/favoritePayload';
import { handleNavigation } from '../../../../utils/navigation/handleNavigation';
import { openBag } from '../../../../utils/navigation/openTab';
import { usePageProduct } from '../../shared/usePageProduct';
import { itemsForAnalytics } from '../combo/comboAnalytics';
import { closeComboModals } from '../combo/comboSteps';
import { useComboDraft, useDraftChoices } from '../combo/useComboDraft';
import { useComboPrice } from '../combo/useComboPrice';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { ProductTitleNobix, SubtitlesNobix } from '../parts/headings';
import { NobixPageFrame } from '../parts/NobixPageFrame';
import { NutritionBlock } from '../parts/NutritionBlock';
import { useShouldShowSodiumWarning } from '../parts/sodium';
import { useItemAnalytics, useSaveToBag } from '../useSaveToBag';
import { ReviewSlot } from './ReviewSlot';

type Props = ScreenProps<'PRODUCT_COMBO_REVIEW'>;

/** The bag and the favorites open this page without a `draft`. */
export function ProductComboReview(props: Props) {
  // Two components are needed because hooks cannot be called conditionally: `useComboDraft` must
  // run in the second case and has no place in the first.
  const { draft } = props.route.params;
  return draft ? <ProductComboReviewPresentation {...props} draft={draft} /> : <ReviewWithOwnDraft {...props} />;
}

function ReviewWithOwnDraft(props: Props) {
  const { id, lineItemId, selectedChildProducts } = props.route.params;
  // Starts the draft from the items the caller passed, so the page opens with the earlier
  // selections.
  const draft = useComboDraft({ id, lineItemId, previousChildProducts: selectedChildProducts });
  return <ProductComboReviewPresentation {...props} draft={draft} />;
}

function ProductComboReviewPresentation({ navigation, route: { params }, draft }: Props & { draft: ComboDraft }) {
  const { id, lineItemId, openedLine, from, index, category, categoryValidity, onAddToBag } = params;
  const choices = useDraftChoices(draft);
  const { slots, summary } = choices;
  const { products, name, quantifier, takesOrders, isOutOfHours } = usePageProduct(params);
  const price = useComboPrice(id, summary.totalPrice);
  const hasStore = useAppSelector((state) => !!select.user.store(state));
  const hasHearts = useAppSelector((state) => select.applicationConfig.configSelector(state).enableFavoriteItems);
  const redirect = useOptimizelyDecision(OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT);
  const showsSodium = useShouldShowSodiumWarning(choices.sodiumContent);
  const bag = useSaveToBag(params, quantifier, choices.condiments);

  // The line id alone decides the mode. It sets the header, the button's text and the path that
  // `save` takes.
  const isEditing = lineItemId !== undefined;
  useModalPageHeader({
    title: isEditing ? t('navigation.header.modify') : t('navigation.header.reviewYourCombo'),
    button: isEditing ? 'close' : 'back',
    testID: 'chooseGroupItemBackButton',
    onClose: params.onClose,
  });

  const displayName = params.displayName || name;
  const { productQuantity } = quantifier;
  // Keep the quantity, because the customer may go back to change an item, and then return.
  const keepQuantity = useEventCallback(() => draft.onQuantityChange(productQuantity));
  // `addListener` returns its unsubscribe function, and the effect returns that as its cleanup, so
  // no listener outlives the page.
  useEffect(() => navigation.addListener('beforeRemove', keepQuantity), [navigation, keepQuantity]);

  // `summary.totalPrice` is for one combo, so three at 7.49 make 22.47. Rounding removes what
  // floating-point multiplication may leave behind.
  const linePrice = roundToCents(summary.totalPrice * productQuantity);
  // `selectedChildProducts` has one place per slot, with null where nothing is chosen. The
  // filtered list loses those positions, so use the original wherever a position matters.
  const childItems = choices.selectedChildProducts.filter((child) => child !== null);
  // The bag and the favorites open this page directly, without the checks of the earlier pages.
  const stock = lineAvailabilityOf({ productId: id, childItems }, products);
  // Without a store the `takesOrders` test is skipped, so the button can still be pressed and
  // `bag.add` can answer `noStore`. The test for at least one slot matters because a combo with
  // none would pass the next test as 0 equals 0. A shorter `childItems` means that a slot is still
  // open. `needsChange` is not refused here, because the button may lead the customer to the
  // choice that is missing.
  const isOrderable =
    (takesOrders || !hasStore) &&
    !isOutOfHours &&
    slots.length > 0 &&
    childItems.length === slots.length &&
    stock !== 'soldOut';
  // While a choice is missing, the main button shows this text and runs `choose` in place of
  // `save`. The choice is written to the same draft as the slots' changes, so the button turns
  // back once nothing is missing.
  const missingChoice = useMissingChoiceOfCombo(choices.selectedChildProducts, draft.onChildProductModifierChange);

  const heart = useFavoriteHeart({
    productId: id,
    displayName,
    quantity: productQuantity,
    childItems: comboItemsForFavorite(childItems, products),
  });

  const productData = useGetProductData();
  const logAddition = useItemAnalytics();
  const item = {
    ...itemsForAnalytics(choices),
    productId: id,
    quantity: productQuantity,
    price: summary.totalPrice,
    listName: listNameOf(from),
    isFavorite: heart.isAddedToFavorites,
    index,
  };
  // Builds the data when an event asks for it, not while rendering. The slots receive this
  // function for their own events.
  const getProductData = useEventCallback(() => productData(item));

  // An edit ends at the early return, so it logs no addition, calls no `onAddToBag` and follows no
  // redirect.
  function save() {
    // Save only the combo's own price, because the bag adds the items' prices.
    const ownPrice = roundToCents(summary.totalPrice - sumOf(summary.childItems, ({ totalPrice }) => totalPrice));
    // With a total of 9.50 and items at 1.20 and 0.80, `ownPrice` is 7.50. The line carries 7.50,
    // while `reported` carries the full 9.50 for one combo. Swapping them would count the items
    // twice in the bag.
    const line = { productId: id, price: ownPrice, quantity: productQuantity, childItems, categoryValidity };
    const reported = { displayName, productId: id, price: summary.totalPrice, quantity: productQuantity };
    if (isEditing) {
      bag.update({ ...line, lineItemId }, reported);
      return closeComboModals(navigation);
    }

    // The second argument carries the price for the whole quantity, unlike `reported`, whose price
    // is for one combo.
    const outcome = bag.add({ ...line, index }, { name: displayName, price: linePrice }, reported);
    // Nothing is logged or closed in this case, so the customer stays on the page with the
    // selections intact.
    if (outcome === 'noStore') return;
    logAddition(item);
    closeComboModals(navigation);
    // The category is passed on just for a plain addition. At the limit, or with a redirect, the
    // callback still runs but gets undefined, since the code below picks the destination.
    onAddToBag?.(outcome === 'added' && !redirect ? category : undefined);
    // Reaching the limit goes before the redirect: the bag opens whatever the experiment says. A
    // redirect to a place other than the menu does nothing here. Both run after the modals have
    // closed, so the destination is not opened beneath them.
    if (outcome === 'atLimit') openBag();
    else if (redirect.toUpperCase() === EMenuTabScreens.MENU) handleNavigation(navigation, redirect);
  }

  // `needsChange` disables the button unless there is a missing choice, which the button itself
  // can resolve. `isAddDisabled` does not hold back an edit. The price is left out while a choice
  // is missing, because a press does not save then.
  const bar = (
    <ButtonGroupNobix
      isCombo
      text={missingChoice?.text ?? (isEditing ? t('menu.productDetails.updateBag') : t('common.addToBag'))}
      onActionPress={missingChoice?.choose ?? save}
      isProductUpdating={isEditing}
      isDisabled={!isOrderable || (stock === 'needsChange' && !missingChoice) || (!isEditing && bag.isAddDisabled)}
      price={missingChoice ? undefined : linePrice}
      quantifier={quantifier}
      message={hasStore && !isEditing ? t('rewards.note') : undefined}
    />
  );

  // The frame and the title share one sodium decision, so the warning text and the icon appear
  // together. Each slot gets its position, which is its index in the draft as well as its key.
  return (
    <NobixPageFrame showsSodiumWarning={showsSodium} footer={bar}>
      <ProductTitleNobix displayName={displayName} shouldShowSodiumWarning={showsSodium} />
      <View style={styles.priceRow}>
        <SubtitlesNobix {...price} calories={summary.totalCalories} />
        {hasHearts ? <AddFavoriteItem {...heart} /> : null}
      </View>
      {summary.somePricesAreUnavailable ? (
        <ParagraphSmall style={styles.note}>{t('menu.productDetails.pricesWillUpdateAtCheckout')}</ParagraphSmall>
      ) : null}
      {slots.map((slot, position) => (
        <ReviewSlot
          key={position}
          slot={slot}
          position={position}
          draft={draft}
          choices={choices}
          pageParams={{ id, lineItemId, openedLine, from, index, category, quantity: productQuantity, onAddToBag }}
          getProductData={getProductData}
        />
      ))}
      <NutritionBlock childItems={childItems} />
    </NobixPageFrame>
  );
}

const styles = StyleSheet.create({
  priceRow: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 16 },
  note: { marginTop: 12 },
});
