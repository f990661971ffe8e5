import {
  addToBag,
  addToBagQuick,
  isItemEqual,
  type ListenerApi,
  type ListenerRegistrar,
  type Slices,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { HIDE_UNAVAILABLE_SEC_IN_BAG_PAGE } from '../../../config/features/bag';
import { BRANDS_WITH_DISCOUNT_RECURRENCE } from '../../../config/features/offers';
import { getUnavailableItems, isBagItemUnavailable } from '../../../utils/bag/lineAvailability';
import { generateUnavailableItems } from '../../../utils/bag/splitBag';
import { withRecordedRemovals } from '../../../utils/bag/withRecordedRemovals';
import { defaultGroupIdsOf } from '../../../utils/product/modifierItems';
import { select } from '../../select/select';

type Addition = ReturnType<typeof addToBag>;

/** A line that carries a promotion takes no more units, or its price would spread to them. */
function addAvailable({ payload: addition, meta }: Addition, { bag }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const usualGroupIds = defaultGroupIdsOf(select.menu.products(state)[addition.productId]);
  const promoLineIds = [select.bag.promoLineItemId(isBrandIn(BRANDS_WITH_DISCOUNT_RECURRENCE))(state)].flat();
  const equal = select.bag
    .validBagItems(state)
    .find(
      (line) =>
        line.productId === addition.productId &&
        !promoLineIds.includes(line.lineItemId) &&
        isItemEqual(line, addition, { ...meta, groupIdsWithDefaults: usualGroupIds }),
    );
  if (equal) dispatch(bag.actions.incrementBagItem({ ...addition, lineItemId: equal.lineItemId }));
  else dispatch(bag.actions.addNewItemToBag(addition));
}

/** A brand that lists unavailable lines apart has it in that list only: the next menu joins both, and would double it. */
function addUnavailable({ payload: addition }: Addition, { bag }: Slices, { dispatch, getState }: ListenerApi) {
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
  dispatch(bag.actions.setUnavailableItems({ unavailableItems }));
}

export const addToBagListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: addToBag,
    effect(action, api) {
      const { payload, meta } = action;
      if (!payload.quantity) return;
      const products = select.menu.products(api.getState());
      // The line keeps the name for the day when its product leaves the menu, and what it is without for the next menu.
      const displayName = products[payload.productId]?.displayName ?? payload.displayName;
      const line = withRecordedRemovals({ ...payload, displayName }, products);
      const isUnavailable = isBagItemUnavailable(line, products) || getUnavailableItems(products, line).length > 0;
      const add = isUnavailable && !meta?.skipAvailabilityCheck ? addUnavailable : addAvailable;
      add({ ...action, payload: line }, slices, api);
    },
  });

/** Adds a product or a combo with its default choices. */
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
