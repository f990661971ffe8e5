import {
  type BagLine,
  type BagLineEdit,
  clearOffersFromBagAction,
  findLinesWithSameFood,
  findMergeableLines,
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
import { acceptRecipe } from '../../../utils/bag/refusals';
import { withMenuData } from '../../../utils/bag/withMenuData';
import { defaultGroupIdsOf } from '../../../utils/product/modifierItems';
import { select } from '../../select/select';
import { replaceValidLines } from './replaceValidLines';

/** The edited line comes first, and then others with the same food, because a discount may have split the line. */
function findEditedLines(lineItemId: number, openedLine: BagLine | undefined, lines: readonly BagLine[]) {
  const found = findMergeableLines(lineItemId, lines, [lineItemId]);
  // A line that is gone may have been merged into one with the same food.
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

/** While the product page was open, a discount may have split or merged the line. */
function adaptToChangedLine(edit: BagLineEdit, openedLine: BagLine | undefined, { bag }: Slices, api: ListenerApi) {
  const state = api.getState();
  const lines = select.bag.validBagItems(state);
  const [line, ...equals] = findEditedLines(edit.lineItemId, openedLine, lines);
  // If the line has left the bag, the customer sees an error.
  if (!line) return undefined;

  const openedQuantity = openedLine?.quantity ?? line.quantity;
  const quantity = edit.quantity || openedQuantity;
  // These units were added after the line's page was opened, so the edit doesn't apply to them.
  const addedUnits = line.quantity - openedQuantity;
  const { lineItemId } = line;
  const accepted = acceptRecipe(edit, line, state.menu);
  const adaptedEdit = { ...accepted, lineItemId, quantity };
  const movedUnits = openedQuantity - line.quantity;
  // `adaptedEdit` includes units that a discount has moved to other lines, so remove them there.
  if (movedUnits > 0) api.dispatch(replaceValidLines(removeUnits(movedUnits, equals, lines), state));
  if (addedUnits <= 0) return adaptedEdit;
  if (isItemEqual(edit, line, LINE_EQUALITY_RULES)) return { ...adaptedEdit, quantity: quantity + addedUnits };
  api.dispatch(bag.actions.addNewItemToBag({ ...line, quantity: addedUnits }));
  return adaptedEdit;
}

/** Saves a line that the customer edited on its product page. Despite the name, also handles available lines. */
export const addModifyBagWithUnavailableItemsListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: modifyBagWithUnavailableItems,
    effect({ payload, meta }, api) {
      const { dispatch, getState } = api;
      const state = getState();
      // Always false at present, because all brands keep unavailable lines in the bag's `items`.
      const isUnavailableItem = !!select.bag.unavailableItemByLineItemId(payload.lineItemId)(state);
      const edit = isUnavailableItem ? payload : adaptToChangedLine(payload, meta?.openedLine, slices, api);
      if (!edit) {
        showToast(t('common.genericError'), EToastTypes.ERROR, meta?.toastOptions);
        return;
      }
      const products = select.menu.products(state);
      const slots = select.bag.filledChildProductsByLineItemId(edit.lineItemId)(state);
      const isStillUnavailable = isUnavailableItem && getUnavailableItems(products, edit, slots).length > 0;
      dispatch(
        slices.bag.actions.modifyBag(withMenuData(edit, state.menu), {
          toastOptions: meta?.toastOptions,
          ...LINE_EQUALITY_RULES,
          groupIdsWithDefaults: defaultGroupIdsOf(products[edit.productId]),
          isUnavailableItem,
          isStillUnavailable,
        }),
      );
    },
  });

/** When an offer is removed, merges equal lines that the offer's discount may have split. */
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
