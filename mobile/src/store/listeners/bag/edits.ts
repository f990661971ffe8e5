import {
  clearOffersFromBagAction,
  type ListenerApi,
  type ListenerRegistrar,
  linesMergedInto,
  modifyBagWithUnavailableItems,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { LINE_EQUALITY } from '../../../config/constants/bag';
import { t } from '../../../locales/t';
import { getUnavailableItems } from '../../../utils/bag/lineAvailability';
import { mergeEqualBagItems } from '../../../utils/bag/mergeEqualBagItems';
import { withRemovals } from '../../../utils/bag/withRemovals';
import { select } from '../../select/select';
import { replaceValidLines } from './replaceValidLines';

/** A discount may have split the line since its page was opened. The edit is for all its units, so the others leave the bag. */
function dropSplitUnits(lineItemId: number, openedQuantity: number, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const lines = select.bag.validBagItems(state);
  const [edited, ...parts] = linesMergedInto(lineItemId, lines, [lineItemId]);
  let missing = openedQuantity - (edited?.quantity ?? openedQuantity);
  if (missing <= 0) return;

  const left = lines.map((line) => {
    const taken = parts.includes(line) ? Math.min(missing, line.quantity) : 0;
    missing -= taken;
    return { ...line, quantity: line.quantity - taken };
  });
  dispatch(
    replaceValidLines(
      left.filter(({ quantity }) => quantity > 0),
      state,
    ),
  );
}

/** A product page need not know whether its line is among the unavailable ones, a list that no present brand fills. */
export const addModifyBagWithUnavailableItemsListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    actionCreator: modifyBagWithUnavailableItems,
    effect({ payload: edit, meta }, api) {
      const { dispatch, getState } = api;
      const state = getState();
      const isUnavailableItem = !!select.bag.unavailableItemByLineItemId(edit.lineItemId)(state);
      if (!isUnavailableItem && !select.bag.items(state).some(({ lineItemId }) => lineItemId === edit.lineItemId)) {
        // The line has left the bag, or has joined an equal one, while its page was open.
        showToast(t('common.genericError'), EToastTypes.ERROR, meta?.toastOptions);
        return;
      }
      dropSplitUnits(edit.lineItemId, meta?.openedQuantity ?? 0, api);
      const products = select.menu.products(state);
      const slots = select.bag.filledChildProductsByLineItemId(edit.lineItemId)(state);
      const isStillUnavailable = isUnavailableItem && getUnavailableItems(products, edit, slots).length > 0;
      // The line may have become another product, such as a meal.
      const displayName = products[edit.productId]?.displayName ?? edit.displayName;
      const named = withRemovals({ ...edit, displayName }, products);
      dispatch(
        bag.actions.modifyBag(named, {
          toastOptions: meta?.toastOptions,
          ...LINE_EQUALITY,
          isUnavailableItem,
          isStillUnavailable,
        }),
      );
    },
  });

/** An offer keeps its units in a line of their own; without it they join their equals again. */
export const addReorganizeBagListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    matcher: isAnyOf(bag.actions.removeOfferFromBagAction, clearOffersFromBagAction),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      dispatch(replaceValidLines(mergeEqualBagItems(select.bag.validBagItems(state)), state));
    },
  });

export const addNotifyBagChangeListeners: ListenerRegistrar = (startListening, _config, { bag }) => {
  const { modifyBag, removeAllUnavailableItems, removeUnavailableItemsById } = bag.actions;
  startListening({
    actionCreator: removeUnavailableItemsById,
    effect({ meta }) {
      if (!meta?.toastOptions?.isHidden) showToast(t('toast.removeUnavailableItem'));
    },
  });
  startListening({
    actionCreator: removeAllUnavailableItems,
    effect({ meta }) {
      if (!meta?.toastOptions?.isHidden) showToast(t('toast.removeUnavailableItems'));
    },
  });
  startListening({
    actionCreator: modifyBag,
    effect({ meta }) {
      const text = meta.isUnavailableItem ? t('toast.updateUnavailableItem') : t('toast.updateBag');
      showToast(text, EToastTypes.SUCCESS, meta.toastOptions);
    },
  });
};
