import { ActionCodes, type AnyModifierGroup, type FilledModifierItem } from '@corvane/core';
import { showToast, type ToastOptions, useEventCallback } from '@corvane/ui-kit';
import { explainPress } from '../../../../components/notices/notices';
import type { ComboModifyLoggers } from '../../../../config/navigation/params/product';
import { applyModifierPress } from '../../../../hooks/product/applyModifierPress';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { replaceModifier } from '../../../../utils/product/changeSelection';
import { displayedItemPrice } from '../../../../utils/product/choicePrices';
import { outcomeOfTogglePress } from '../../../../utils/product/groupPress';
import { intensityCodeOf } from './intensities';

export type TileActions = ReturnType<typeof useTileActions>;

/**
 * What the customer has pressed. `title` is the item's name. `intensity` is the chosen amount, such as "Extra". `text`
 * is the name in the toast if it differs from `title`, such as "Extra Bacon".
 */
type Choice = { title: string; text?: string; intensity?: FilledModifierItem };

/**
 * The actions of the tiles. The functions keep their identity, so that a press on one tile doesn't rerender the others.
 */
export function useTileActions(handler: SelectionHandler, toastOptions: ToastOptions, loggers: ComboModifyLoggers) {
  /**
   * Tells the customer by a toast that the item was added or removed, and logs the change. `text` is the item's name in
   * the toast, and `analyticsText` its name in the log if that differs.
   */
  const announce = useEventCallback(
    (group: AnyModifierGroup, isAdded: boolean, text: string, analyticsText?: string) => {
      const message = isAdded ? t('bag.itemAdded', { item: text }) : t('bag.itemRemoved', { item: text });
      const log = isAdded ? loggers.logComboModifyAddSelectionEvent : loggers.logComboModifyRemoveSelectionEvent;
      showToast(message, undefined, toastOptions);
      log?.(analyticsText ?? text, group.displayName);
    },
  );

  /**
   * Adds the item, or removes it if it is already chosen. With an `intensity`, does this with the given amount of the
   * item. If the group's rules don't allow it, nothing is added or removed, and a toast may say why.
   */
  const toggle = useEventCallback((group: AnyModifierGroup, item: FilledModifierItem, choice: Choice) => {
    const { title, text = title, intensity } = choice;
    const outcome = outcomeOfTogglePress(handler.modifiers, group, item);
    applyModifierPress(handler, outcome, group, intensity ?? item);
    if (outcome === 'remove') announce(group, false, text, title);
    else if (outcome === 'add') announce(group, true, text, title);
    else explainPress(outcome, group, title, toastOptions);
  });

  /**
   * Replaces the chosen amount of an item, such as "Extra", with `next`. The regular amount isn't stored. So if `next`
   * is regular or missing, the current amount is only removed.
   */
  const changeIntensity = useEventCallback(
    (group: AnyModifierGroup, current?: FilledModifierItem, next?: FilledModifierItem) => {
      const modifierGroupId = group.productGroupId;
      const oldProductId = current?.modifierProductId;
      if (next && intensityCodeOf(next) !== ActionCodes.REGULAR) {
        const { modifierProductId: productId, price } = next;
        if (oldProductId)
          handler.replace({ modifierGroupId, oldProductId, newProductId: productId, price, quantity: 1 });
        else handler.increment({ modifierGroupId, productId, price });
      } else if (oldProductId) {
        handler.remove({ modifierGroupId, productId: oldProductId });
      }
    },
  );

  /**
   * Returns the price of each intensity, as if the customer chose it instead of the current one. The keys are the ids
   * of the intensities.
   */
  const pricesOf = useEventCallback(
    (group: AnyModifierGroup, intensities: FilledModifierItem[] = [], current?: FilledModifierItem) => {
      const { productGroupId: groupId } = group;
      const priceOf = (next: FilledModifierItem) => {
        const chosen = { productId: next.modifierProductId, price: next.price, quantity: 1 };
        const selection = replaceModifier(handler.modifiers, groupId, current?.modifierProductId ?? '', chosen);
        return displayedItemPrice([group], selection, groupId, next);
      };
      return Object.fromEntries(intensities.map((next) => [next.modifierProductId, priceOf(next)]));
    },
  );

  return { announce, toggle, changeIntensity, pricesOf };
}
