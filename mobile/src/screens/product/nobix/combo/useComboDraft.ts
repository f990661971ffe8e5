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
import { refusalTest } from '../../../../utils/product/selectionAvailability';
import { leftOutOfCombo } from '../../shared/leftOut';
import { sodiumOfChildren } from './comboSodium';
import { Observer } from './Observer';

type Start = Pick<
  ProductDetailsParams,
  'id' | 'lineItemId' | 'quantity' | 'selectedModifiers' | 'previousChildProducts' | 'selectedCondiments'
>;

function createBroadcast(first: ComboSelectionUpdate) {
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

/** Holds the choices of a combo for all screens of its walk. They are gone when the holder closes. */
export function useComboDraft(start: Start): ComboDraft {
  const { id, selectedModifiers } = start;
  const products = useAppSelector(select.menu.products);
  const slots = useAppSelector(select.product.filledChildProductsWithGroups(id));
  const lineItems = useAppSelector(select.bag.childProductsByLineItem(start.lineItemId));

  const entree = slots[0] && defaultEntryOf(slots[0].products, slots[0]);
  const choice = useChildProducts(
    slots,
    selectedModifiers,
    lineItems,
    start.previousChildProducts,
    refusalTest(products),
  );
  const children = choice.selectedChildProducts;

  const [condimentCounts, setCondimentCounts] = useState<CondimentCounts>(start.selectedCondiments ?? {});
  const condimentProductId = slots[0]?.defaultProductId ?? entree?.id ?? id;
  const condiments = useCondimentsState([condimentProductId], condimentCounts, setCondimentCounts);
  const [quantity, setQuantity] = useState(start.quantity);
  const summary = useSelectedComboPriceAndCalories(id, children);
  const sodiumContent = sodiumOfChildren(children, products) + condiments.selectedCondimentsSodiumContent;

  const update = {
    slots,
    selectedChildProducts: children,
    leftOut: leftOutOfCombo(choice.choices, slots, products),
    condimentProductId,
    condimentCounts,
    summary,
    sodiumContent,
    quantity,
  };
  const [broadcast] = useState(() => createBroadcast(update));
  useLayoutEffect(() => broadcast.publish(update));

  const { onChildProductChange, onChildProductModifierChange, setSelectedChildProducts } = choice;
  return {
    id,
    lineItemId: start.lineItemId,
    read: broadcast.read,
    subscribe: broadcast.subscribe,
    onChildProductChange: useEventCallback((product, position) => void onChildProductChange(product, position)),
    onChildProductModifierChange: useEventCallback(
      (position, groups) => void onChildProductModifierChange(position, groups),
    ),
    setSelectedChildProducts: useEventCallback(setSelectedChildProducts),
    onSelectedCondimentsChange: setCondimentCounts,
    onQuantityChange: setQuantity,
  };
}

/** The draft's present choices. Not for the component that holds the draft, which would render itself without end. */
export function useDraftChoices(draft: ComboDraft) {
  const update = useSyncExternalStore(draft.subscribe, draft.read);
  const { condimentProductId, condimentCounts } = update;
  const condiments = useCondimentsState([condimentProductId], condimentCounts, draft.onSelectedCondimentsChange);
  return { ...update, condiments };
}
