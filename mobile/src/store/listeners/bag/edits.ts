import {
  type BagLine,
  type BagLineEdit,
  clearOffersFromBagAction,
  findLinesWithSameFood,
  findMergedLines,
  isItemEqual,
  type ListenerApi,
  type ListenerRegistrar,
  modifyBagWithUnavailableItems,
  type Slices,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { t } from '../../../locales/t';
import { getUnavailableItems } from '../../../utils/bag/lineAvailability';
import { mergeEqualBagItems } from '../../../utils/bag/mergeEqualBagItems';
import { withRecordedRemovals } from '../../../utils/bag/withRecordedRemovals';
import { defaultGroupIdsOf } from '../../../utils/product/modifierItems';
import { select } from '../../select/select';
import { replaceValidLines } from './replaceValidLines';

/** The line that an edit is for, then its equals. If it has joined an equal one meanwhile, that one holds its units. */
function linesOfEdit(lineItemId: number, openedLine: BagLine | undefined, lines: readonly BagLine[]) {
  const found = findMergedLines(lineItemId, lines, [lineItemId]);
  return found.length > 0 || !openedLine ? found : findLinesWithSameFood(openedLine, lines);
}

function withoutUnits(count: number, from: readonly BagLine[], lines: readonly BagLine[]): BagLine[] {
  let missing = count;
  const left = lines.map((line) => {
    const taken = from.includes(line) ? Math.min(missing, line.quantity) : 0;
    missing -= taken;
    return { ...line, quantity: line.quantity - taken };
  });
  return left.filter(({ quantity }) => quantity > 0);
}

/**
 * A discount can split a line while its page is open, or join it to an equal one. The edit is for as many units as the line
 * had. So those that were split off leave the bag, and those that have come to it stay as they are.
 */
function fitToUnits(edit: BagLineEdit, openedLine: BagLine | undefined, { bag }: Slices, api: ListenerApi) {
  const state = api.getState();
  const lines = select.bag.validBagItems(state);
  const [line, ...equals] = linesOfEdit(edit.lineItemId, openedLine, lines);
  if (!line) return undefined;

  const openedQuantity = openedLine?.quantity ?? line.quantity;
  const quantity = edit.quantity || openedQuantity;
  const others = line.quantity - openedQuantity;
  const fitted = { ...edit, lineItemId: line.lineItemId, quantity };
  if (others < 0) api.dispatch(replaceValidLines(withoutUnits(-others, equals, lines), state));
  if (others <= 0) return fitted;
  if (isItemEqual(edit, line, LINE_EQUALITY_RULES)) return { ...fitted, quantity: quantity + others };
  api.dispatch(bag.actions.addNewItemToBag({ ...line, quantity: others }));
  return fitted;
}

/** A product page need not know whether its line is among the unavailable ones, a list that no present brand fills. */
export const addModifyBagWithUnavailableItemsListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: modifyBagWithUnavailableItems,
    effect({ payload, meta }, api) {
      const { dispatch, getState } = api;
      const state = getState();
      const isUnavailableItem = !!select.bag.unavailableItemByLineItemId(payload.lineItemId)(state);
      const edit = isUnavailableItem ? payload : fitToUnits(payload, meta?.openedLine, slices, api);
      if (!edit) {
        // The line has left the bag while its page was open.
        showToast(t('common.genericError'), EToastTypes.ERROR, meta?.toastOptions);
        return;
      }
      const products = select.menu.products(state);
      const slots = select.bag.filledChildProductsByLineItemId(edit.lineItemId)(state);
      const isStillUnavailable = isUnavailableItem && getUnavailableItems(products, edit, slots).length > 0;
      // The line may have become another product, such as a meal.
      const displayName = products[edit.productId]?.displayName ?? edit.displayName;
      const named = withRecordedRemovals({ ...edit, displayName }, products);
      dispatch(
        slices.bag.actions.modifyBag(named, {
          toastOptions: meta?.toastOptions,
          ...LINE_EQUALITY_RULES,
          groupIdsWithDefaults: defaultGroupIdsOf(products[edit.productId]),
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
