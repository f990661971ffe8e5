/*
 * Renders the page of a combo, whose slots the customer fills with child items. `useCombo`
 * supplies the chosen items, and the page strips sold-out optional modifiers from them once, into
 * `selection`. Price, calories, sodium, nutrition, the check for items to replace and the saved
 * line all start from that list, so they agree with each other. One button then leads the customer
 * on: to the store list, to the next missing choice, or to saving. Analytics follow only after a
 * save that added a line.
 */
import { type RootState, sumOf } from '@corvane/core';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { logAnalyticsEvent } from '../../../analytics/logAnalyticsEvent';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { ANALYTICS_EVENTS } from '../../../analytics/vocabulary/eventNames';
import { EUserActions } from '../../../analytics/vocabulary/parameterValues';
import { NutritionInfos } from '../../../components/productPage/NutritionInfos';
import type { ProductDetailsParams } from '../../../config/navigation/params/product';
import { useSelectedComboPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { lineAvailabilityOf } from '../../../utils/bag/lineProblems';
import { canBeMade } from '../../../utils/product/availability';
import { withoutOptionalSoldOut } from '../../../utils/product/soldOutChoices';
import { openStoreList } from '../../../utils/stores/openLocations';
import { ChildProductsGroup } from '../combo/ChildProductsGroup';
import { useCombo } from '../combo/useCombo';
import { ProductDetailsButtonGroup } from '../shared/ProductDetailsButtonGroup';
import type { ProductPageProps } from '../shared/ProductPageProps';
import {
  checkAllSizesAvailability,
  getButtonText,
  productAvailabilityOf,
  shouldDisableButton,
} from '../shared/pageRules';
import { useProductExperimentEvents } from '../shared/usePageAnalytics';
import { usePageProduct } from '../shared/usePageProduct';
import { useSaveLine } from '../shared/useSaveLine';
import { ZaqPageLayout } from './ZaqPageLayout';

export function ComboProductDetailsScreenZAQ({ route: { params } }: ProductPageProps) {
  const { id, lineItemId } = params;
  // `useStore` doesn't subscribe the page to the state. `save` calls `getState()` when it needs
  // it, so the event gets the state at that moment rather than the one from the last render.
  const appStore = useStore<RootState>();
  // Without `quantity`, an edited combo keeps its quantity, which customers can't change on this page.
  const { product, products, quantifier, sizes, isOutOfHours } = usePageProduct({ ...params, quantity: undefined });
  const combo = useCombo(params);
  const saveLine = useSaveLine(params, { followsRedirect: false });
  const trackAddition = useProductExperimentEvents(id);

  const { displayName, defaultPrice = 0 } = product;
  const state = productAvailabilityOf({
    isOutOfHours,
    isAvailable: canBeMade(id, products),
    isAnotherSizeAvailable: checkAllSizesAvailability(sizes, products),
  });
  // Only `orderable` lets the customer choose and save. In the other states, the button opens the
  // store list if it is enabled.
  const isAvailable = state === 'orderable';
  // Remove sold-out optional toppings. Keep sold-out items, because the customer must replace them.
  const selection = combo.selection.map(
    (item) =>
      item && { ...item, modifierGroups: withoutOptionalSoldOut(item.productId, item.modifierGroups ?? [], products) },
  );
  const summary = useSelectedComboPriceAndCalories(id, selection);
  // An empty slot is null in `selection`, so [a, null, b] becomes [a, b] here. The summary above
  // gets the list with its nulls, while the code below needs real items.
  const childItems = selection.filter((item) => item !== null);
  const needsChange = lineAvailabilityOf({ productId: id, childItems }, products) === 'needsChange';
  // Dropping the missing choice while the combo can't be ordered makes the button show the text
  // for `state` instead of asking for a choice.
  const missingChoice = isAvailable ? combo.missingChoice : undefined;
  // The inner `state` is the Redux state and hides the availability `state` declared above.
  // Without child items the sum has nothing to add.
  const sodium = useAppSelector((state) =>
    sumOf(childItems, ({ productId, modifierGroups }) =>
      select.product.sodiumContentWithSelectedModifiersById(productId, modifierGroups)(state),
    ),
  );

  function save() {
    const isNew = lineItemId === undefined;
    // `price` is the combo's own default price, or 0 if it has none. The chosen items travel in
    // `childItems`, and their total goes only to analytics.
    const line = {
      displayName,
      price: defaultPrice,
      quantity: quantifier.productQuantity,
      childItems,
      listName: isNew ? ERouteNames.PRODUCT_DETAILS : undefined,
    };
    // Both calls below report an addition, so any result other than `added` must end here.
    if (saveLine({ line, notice: { name: displayName } }) !== 'added') return;
    trackAddition();
    logComboAddition(appStore.getState(), params, summary.totalPrice);
  }

  // A missing choice takes precedence over saving, and `needsChange` is passed on only when no
  // choice is missing. Otherwise, a sold-out item in one slot could block the button that helps to
  // fill another. The quantity limit counts only for a new line, since an edited line is already
  // in the bag.
  return (
    <ZaqPageLayout
      productId={id}
      name={displayName}
      subtitles={{ ...combo.subtitles, price: summary.totalPrice, calories: summary.totalCalories }}
      sizes={sizes}
      onSizePress={combo.showSize}
      state={state}
      sodium={sodium}
      includedProductId={combo.fixedProductId}
      nutrition={<NutritionInfos childItems={childItems} />}
      buttonBar={
        <ProductDetailsButtonGroup
          actionText={missingChoice?.text ?? getButtonText(state, lineItemId)}
          onActionPress={isAvailable ? (missingChoice?.choose ?? save) : openStoreList}
          isOnActionDisabled={shouldDisableButton(state, {
            isLimitReached: quantifier.isProductMaxQuantityReached && lineItemId === undefined,
            needsChange: needsChange && !missingChoice,
          })}
        />
      }
    >
      <View style={styles.slots}>
        <ChildProductsGroup combo={{ ...combo, summary }} />
      </View>
    </ZaqPageLayout>
  );
}

function logComboAddition(state: RootState, params: ProductDetailsParams, price: number) {
  // The defaults read `category`, so it must stand before them in this pattern. An explicit
  // `categoryName` or `categoryId` wins, and the category object only fills in for undefined ones.
  const { id, category, categoryName = category?.categoryName, categoryId = category?.categoryId } = params;
  const { displayName, isAvailable } = select.product.byId(id)(state);
  // `price` is the total including the chosen items, not the `defaultPrice` that the line stores.
  const item = { item_id: id, item_name: displayName, price, quantity: 1 };

  // The product fields are sent twice, spread at the top level and again inside `items`, so a
  // change to `item` reaches both.
  logAnalyticsEvent(ANALYTICS_EVENTS.ADD_TO_CART, {
    ...item,
    event_category: 'ORDER',
    user_action: EUserActions.CLICK,
    is_local_product: isAvailable,
    item_category: categoryName,
    item_category2: categoryId,
    location_id: select.user.storeId(state),
    items: [item],
    is_logged_in: select.user.isLoggedIn(state),
  });
}

const styles = StyleSheet.create({ slots: { paddingHorizontal: 20 } });
