import { NO_ITEMS } from '@corvane/core';
import type { ComboDraft } from '../../../../config/navigation/params/product';
import { useSelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { canBeMade } from '../../../../utils/product/availability';
import { useLastKnownProduct } from '../../shared/useLastKnownProduct';
import { useIsOutOfHours } from '../../shared/usePageProduct';
import { entreeSlotName } from './entreeSlotName';
import { useDraftChoices } from './useComboDraft';
import { useComboPrice } from './useComboPrice';

/** `layout` contains props for `ProductDetailsComponentNobix`. */
export function useComboItemPage(draft: ComboDraft, position: number) {
  const choices = useDraftChoices(draft);
  const products = useAppSelector(select.menu.products);
  const child = choices.selectedChildProducts[position];
  const modifierHandlers = useSelectionHandler(child?.modifierGroups ?? NO_ITEMS, (groups) =>
    draft.onChildProductModifierChange(position, groups),
  );
  const combo = useLastKnownProduct(draft.id);
  const { calorieRange, calories } = combo.nutritionData ?? {};
  const isOutOfHours = useIsOutOfHours(draft);
  const price = useComboPrice(draft.id, choices.summary.totalPrice);

  return {
    choices,
    child,
    combo,
    layout: {
      shownId: draft.id,
      displayName: combo.displayName,
      includedModifiersProductId: child?.productId,
      entreeTitle: entreeSlotName(choices.slots, position),
      isAvailable: canBeMade(draft.id, products) && (!child || !!products[child.productId]?.isAvailable),
      isOutOfHours,
      subtitles: { ...price, calories: calorieRange ?? calories },
      modifierHandlers,
      condiments: choices.condiments,
      sodiumContent: choices.sodiumContent,
    },
  };
}
