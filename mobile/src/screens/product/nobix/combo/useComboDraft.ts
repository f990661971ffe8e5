import { defaultEntryOf } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import type {
  ComboDraft,
  ComboSelectionUpdate,
  CondimentCounts,
  ProductDetailsParams,
} from '../../../../config/navigation/params/product';
import { useSelectedComboPriceAndCalories } from '../../../../hooks/product/priceAndCalories';
import { useChildProducts } from '../../../../hooks/product/useChildProducts';
import { useCondimentsState } from '../../../../hooks/product/useCondimentsState';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { withoutVainRefusals } from '../../../../utils/bag/refusals';
import { createRemovalTest } from '../../../../utils/product/selectionAvailability';
import { findUnofferedComboChoices } from '../../shared/unofferedChoices';
import { sodiumOfChildren } from './comboSodium';
import { Observer } from './Observer';
import { withAvailableEntrees } from './withAvailableEntrees';

type InitialCombo = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'quantity' | 'selectedModifiers' | 'previousChildProducts' | 'selectedCondiments'
>;

function createUpdateChannel(first: ComboSelectionUpdate) {
  const observer = new Observer<void>();
  let latest = first;
  return {
    read: () => latest,
    subscribe: (listener: () => void) => observer.subscribe(listener),
    publish(update: ComboSelectionUpdate) {
      latest = update;
      observer.emit();
    },
  };
}

/** With a `ComboDraft`, several screens can change a combo's choices until the calling component unmounts. */
export function useComboDraft(initial: InitialCombo): ComboDraft {
  const { id, selectedModifiers } = initial;
  const products = useAppSelector(select.menu.products);
  const slots = withAvailableEntrees(useAppSelector(select.product.filledChildProductsWithGroups(id)), products);
  const lineItems = useAppSelector(select.bag.childProductsByLineItem(initial.lineItemId));

  const entree = slots[0] && defaultEntryOf(slots[0].products, slots[0]);
  const choice = useChildProducts(
    slots,
    selectedModifiers,
    lineItems,
    initial.previousChildProducts,
    createRemovalTest(products),
  );
  const isEditing = initial.lineItemId !== undefined;
  // The pages don't offer "No cheese" if the burger always comes with cheese. The bag notes this after the edit.
  const children = choice.selectedChildProducts.map((child) =>
    child && isEditing ? withoutVainRefusals(child, products) : child,
  );

  const [condimentCounts, setCondimentCounts] = useState<CondimentCounts>(initial.selectedCondiments ?? {});
  const condimentProductId = slots[0]?.defaultProductId ?? entree?.id ?? id;
  const condiments = useCondimentsState([condimentProductId], condimentCounts, setCondimentCounts);
  const [quantity, setQuantity] = useState(initial.quantity);
  const summary = useSelectedComboPriceAndCalories(id, children);
  const sodiumContent = sodiumOfChildren(children, products) + condiments.selectedCondimentsSodiumContent;

  const update = {
    slots,
    selectedChildProducts: children,
    unofferedChoices: findUnofferedComboChoices(choice.choices, slots, products),
    condimentProductId,
    condimentCounts,
    summary,
    sodiumContent,
    quantity,
  };
  const [channel] = useState(() => createUpdateChannel(update));
  useLayoutEffect(() => channel.publish(update));

  const { onChildProductChange, onChildProductModifierChange, setSelectedChildProducts } = choice;
  return {
    id,
    lineItemId: initial.lineItemId,
    read: channel.read,
    subscribe: channel.subscribe,
    onChildProductChange: useEventCallback((product, position) => void onChildProductChange(product, position)),
    onChildProductModifierChange: useEventCallback(
      (position, groups) => void onChildProductModifierChange(position, groups),
    ),
    setSelectedChildProducts: useEventCallback(setSelectedChildProducts),
    onSelectedCondimentsChange: setCondimentCounts,
    onQuantityChange: setQuantity,
  };
}

/** Don't call `useComboDraft` in the same component, because the component would then rerender forever. */
export function useDraftChoices(draft: ComboDraft) {
  const update = useSyncExternalStore(draft.subscribe, draft.read);
  const { condimentProductId, condimentCounts } = update;
  const condiments = useCondimentsState([condimentProductId], condimentCounts, draft.onSelectedCondimentsChange);
  return { ...update, condiments };
}
