import { ActionCodes, type AnyModifierGroup, type FilledModifierItem } from '@corvane/core';
import { showToast, type ToastOptions, useEventCallback } from '@corvane/ui-kit';
import { explainPress } from '../../../../components/notices/notices';
import type { ComboModifyLoggers } from '../../../../config/navigation/params/product';
import { applyModifierPress } from '../../../../hooks/product/applyModifierPress';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { replaceModifier } from '../../../../utils/product/changeSelection';
import { displayedItemPrice } from '../../../../utils/product/choicePrices';
import { outcomeOfPressCheckingMinimum } from '../../../../utils/product/groupPress';
import { intensityCodeOf } from './intensities';

export type TileActions = ReturnType<typeof useTileActions>;

type Choice = { title: string; toastText?: string; intensity?: FilledModifierItem };

/** The functions are stable, so a press doesn't rerender all tiles. */
export function useTileActions(handler: SelectionHandler, toastOptions: ToastOptions, loggers: ComboModifyLoggers) {
  const announce = useEventCallback(
    (group: AnyModifierGroup, isAdded: boolean, text: string, analyticsText?: string) => {
      const message = isAdded ? t('bag.itemAdded', { item: text }) : t('bag.itemRemoved', { item: text });
      const log = isAdded ? loggers.logComboModifyAddSelectionEvent : loggers.logComboModifyRemoveSelectionEvent;
      showToast(message, undefined, toastOptions);
      log?.(analyticsText ?? text, group.displayName);
    },
  );

  /** If the group's rules forbid the change, a toast may say why. */
  const toggle = useEventCallback((group: AnyModifierGroup, item: FilledModifierItem, choice: Choice) => {
    const { title, toastText = title, intensity } = choice;
    const outcome = outcomeOfPressCheckingMinimum(handler.modifiers, group, item);
    applyModifierPress(handler, outcome, group, intensity ?? item);
    if (outcome === 'remove') announce(group, false, toastText, title);
    else if (outcome === 'add') announce(group, true, toastText, title);
    else explainPress(outcome, group, title, toastOptions);
  });

  /** For example, changes the amount from regular to "Extra". */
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
        // The dish contains the regular amount anyway, so only remove the old amount, such as "Extra".
        handler.remove({ modifierGroupId, productId: oldProductId });
      }
    },
  );

  /** Keyed by product id, because each amount, such as "Extra", is a product of its own. */
  const pricesOf = useEventCallback(
    (group: AnyModifierGroup, intensities: FilledModifierItem[] = [], current?: FilledModifierItem) => {
      const { productGroupId: groupId } = group;
      const priceOf = (next: FilledModifierItem) => {
        const chosen = { productId: next.modifierProductId, price: next.price, quantity: 1 };
        // Calculate the price as if the customer had chosen `next`, such as "Extra", instead of `current`.
        const selection = replaceModifier(handler.modifiers, groupId, current?.modifierProductId ?? '', chosen);
        return displayedItemPrice([group], selection, groupId, next);
      };
      return Object.fromEntries(intensities.map((next) => [next.modifierProductId, priceOf(next)]));
    },
  );

  return { announce, toggle, changeIntensity, pricesOf };
}
