import {
  addToBag,
  addToBagQuick,
  isItemEqual,
  type ListenerApi,
  type ListenerRegistrar,
  type NewBagLine,
  type Slices,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE } from '../../../config/features/bag';
import { BRANDS_WITH_DISCOUNT_RECURRENCE } from '../../../config/features/offers';
import { getUnavailableItems, isBagItemUnavailable } from '../../../utils/bag/lineAvailability';
import { generateUnavailableItems } from '../../../utils/bag/splitBag';
import { withMenuData } from '../../../utils/bag/withMenuData';
import { defaultGroupIdsOf } from '../../../utils/product/modifierItems';
import { select } from '../../select/select';

type Addition = ReturnType<typeof addToBag>;

/** If possible, increases the quantity of a line with the same dish and choices, instead of adding a line. */
function addAvailable(
  { payload: addition, meta }: Addition,
  { bag }: Slices,
  { dispatch, getState }: ListenerApi,
  usualIngredients: NewBagLine['usualIngredients'],
) {
  const state = getState();
  const groupIdsWithDefaults = defaultGroupIdsOf(select.menu.products(state)[addition.productId]);
  const promoLineIds = [select.bag.promoLineItemId(isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE))(state)].flat();
  const sameDishes = select.bag.validBagItems(state).filter(({ productId }) => productId === addition.productId);
  // A promotion may not apply to more units of its line.
  const withoutPromotion = sameDishes.filter(({ lineItemId }) => !promoLineIds.includes(lineItemId));
  const equalLine = withoutPromotion.find((line) => isItemEqual(line, addition, { ...meta, groupIdsWithDefaults }));
  if (equalLine) {
    dispatch(bag.actions.incrementBagItem({ ...addition, usualIngredients, lineItemId: equalLine.lineItemId }));
  } else dispatch(bag.actions.addNewItemToBag(addition));
}

function addUnavailable({ payload: addition }: Addition, { bag }: Slices, { dispatch, getState }: ListenerApi) {
  // True for every brand at present, so the code after this block never runs.
  if (isBrandIn(HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE)) {
    dispatch(bag.actions.addNewItemToBag(addition));
    return;
  }
  const state = getState();
  const unavailableItems = generateUnavailableItems(
    select.bag.unavailableItems(state),
    select.bag.items(state),
    addition,
  );
  // Don't also add the dish to the bag's `items`, because the app merges both lists when the menu changes.
  dispatch(bag.actions.setUnavailableItems({ unavailableItems }));
}

/** Unavailable dishes are added, too, and the bag shows them as unavailable. */
export const addToBagListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: addToBag,
    effect(action, api) {
      const { payload, meta } = action;
      if (!payload.quantity) return;
      const state = api.getState();
      const products = select.menu.products(state);
      const line = withMenuData(payload, state.menu);
      const isUnavailable = isBagItemUnavailable(line, products) || getUnavailableItems(products, line).length > 0;
      const add = isUnavailable && !meta?.skipAvailabilityCheck ? addUnavailable : addAvailable;
      // Not those of `line`, because an equal line would lose notes such as "Comes without Bacon here".
      add({ ...action, payload: line }, slices, api, payload.usualIngredients);
    },
  });

export const addToBagQuickListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    actionCreator: addToBagQuick,
    effect({ payload: addition }, { dispatch, getState }) {
      const state = getState();
      const choices = select.product.defaultChoices(addition.productId)(state);
      const markedLineId = select.bag.lineItemIdToRemoveByProductId(addition.productId)(state);
      if (markedLineId && !choices.childItems) dispatch(bag.actions.removeMarkedItem(markedLineId));
      dispatch(addToBag({ ...addition, ...choices }, LINE_EQUALITY_RULES));
    },
  });
