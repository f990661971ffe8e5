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

/**
 * Returns the edited line, followed by the lines that are equal to it, because a discount may have split the line. If
 * the line no longer exists, returns the lines with the same food, because it may have been merged into one of them.
 */
function findEditedLines(lineItemId: number, openedLine: BagLine | undefined, lines: readonly BagLine[]) {
  const found = findMergedLines(lineItemId, lines, [lineItemId]);
  return found.length > 0 || !openedLine ? found : findLinesWithSameFood(openedLine, lines);
}

function removeUnits(count: number, from: readonly BagLine[], lines: readonly BagLine[]): BagLine[] {
  let missing = count;
  const left = lines.map((line) => {
    const taken = from.includes(line) ? Math.min(missing, line.quantity) : 0;
    missing -= taken;
    return { ...line, quantity: line.quantity - taken };
  });
  return left.filter(({ quantity }) => quantity > 0);
}

/**
 * Adapts an edit if a discount has split or merged the line while its page was open. The edit applies to as many units
 * as the line had when the page was opened. For example, if the line had 2 units, and was merged with another line of 1
 * unit, only 2 of the 3 units are edited. Returns `undefined` if the line has left the bag.
 */
function adaptToChangedLine(edit: BagLineEdit, openedLine: BagLine | undefined, { bag }: Slices, api: ListenerApi) {
  const state = api.getState();
  const lines = select.bag.validBagItems(state);
  const [line, ...equals] = findEditedLines(edit.lineItemId, openedLine, lines);
  if (!line) return undefined;

  const openedQuantity = openedLine?.quantity ?? line.quantity;
  const quantity = edit.quantity || openedQuantity;
  const addedUnits = line.quantity - openedQuantity;
  const adaptedEdit = { ...edit, lineItemId: line.lineItemId, quantity };
  if (addedUnits < 0) api.dispatch(replaceValidLines(removeUnits(-addedUnits, equals, lines), state));
  if (addedUnits <= 0) return adaptedEdit;
  if (isItemEqual(edit, line, LINE_EQUALITY_RULES)) return { ...adaptedEdit, quantity: quantity + addedUnits };
  api.dispatch(bag.actions.addNewItemToBag({ ...line, quantity: addedUnits }));
  return adaptedEdit;
}

/**
 * Applies the changes that the customer has made to a line on its product page. The line may also be in the list of
 * unavailable lines, but no brand uses that list at present.
 */
export const addModifyBagWithUnavailableItemsListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: modifyBagWithUnavailableItems,
    effect({ payload, meta }, api) {
      const { dispatch, getState } = api;
      const state = getState();
      const isUnavailableItem = !!select.bag.unavailableItemByLineItemId(payload.lineItemId)(state);
      const edit = isUnavailableItem ? payload : adaptToChangedLine(payload, meta?.openedLine, slices, api);
      if (!edit) {
        // The line has left the bag while its page was open.
        showToast(t('common.genericError'), EToastTypes.ERROR, meta?.toastOptions);
        return;
      }
      const products = select.menu.products(state);
      const slots = select.bag.filledChildProductsByLineItemId(edit.lineItemId)(state);
      const isStillUnavailable = isUnavailableItem && getUnavailableItems(products, edit, slots).length > 0;
      // Use the name of the new product: the customer may have changed the dish to another product, such as a meal.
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

/** After an offer is removed from the bag, merges equal lines again. The offer's discount may have split them. */
export const addReorganizeBagListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    matcher: isAnyOf(bag.actions.removeOfferFromBagAction, clearOffersFromBagAction),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      dispatch(replaceValidLines(mergeEqualBagItems(select.bag.validBagItems(state)), state));
    },
  });

/** Shows a toast when a line was changed, or when unavailable lines were removed. */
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
