import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  isDeepEqual,
  type RootState,
  type SelectedModifier,
  type SelectedModifierGroup,
  useSeededState,
} from '@corvane/core';
import { useStore } from 'react-redux';
import { logProductModifierEvent } from '../../analytics/events/products';
import { EProductModifierAction } from '../../analytics/vocabulary/parameterValues';
import { select } from '../../store/select/select';
import {
  appendModifier,
  changeModifier,
  clearGroup,
  countChosenUnits,
  findModifier,
  replaceModifier,
} from '../../utils/product/changeSelection';
import { useLatestStateUpdater } from './useLatestStateUpdater';

type Target = { modifierGroupId: string; productId: string };
type Addition = Target & Pick<SelectedModifier, 'price' | 'sizeGroupId'>;
type Replacement = Omit<SelectedModifier, 'productId'> & {
  modifierGroupId: string;
  oldProductId: string;
  newProductId: string;
};

const NOTHING_CHOSEN: SelectedModifierGroup[] = [];

/** The returned functions don't check the limits of items and groups. */
export function useModifiersHandler(initialSelectedModifiers = NOTHING_CHOSEN) {
  // If `initialSelectedModifiers` changes, the new value replaces the customer's choices.
  const [modifiers, setModifiers] = useSeededState(initialSelectedModifiers, isDeepEqual);
  return { ...useSelectionHandler(modifiers, setModifiers), initialSelectedModifiers };
}

export type SelectionHandler = ReturnType<typeof useSelectionHandler>;

export function useSelectionHandler(
  modifiers: SelectedModifierGroup[],
  setModifiers: (selection: SelectedModifierGroup[]) => void,
) {
  const store = useStore<RootState>();
  const change = useLatestStateUpdater(modifiers, setModifiers);

  function increment({ modifierGroupId, productId, price, sizeGroupId }: Addition, units = 1) {
    change((selection) => {
      const held = findModifier(selection, modifierGroupId, productId);
      const quantity = (held?.quantity ?? 0) + units;
      logProductModifierEvent(EProductModifierAction.ADD, quantity, { modifierGroupId, productId, price });
      if (held?.quantity) return changeModifier(selection, modifierGroupId, productId, { quantity });

      const ownGroups = select.product.filledModifiers(productId)(store.getState());
      const nested = ownGroups.length > 0 ? { modifierGroups: collectProductSelectedModifiers(ownGroups) } : {};
      // A removed modifier can stay in the selection with quantity 0. Keep the choices that were made for it.
      if (held) return changeModifier(selection, modifierGroupId, productId, { ...nested, ...held, quantity });
      return appendModifier(selection, modifierGroupId, { productId, price, quantity, sizeGroupId, ...nested });
    });
  }

  function reduceBy({ modifierGroupId, productId }: Target, units: number) {
    change((selection) => {
      const held = findModifier(selection, modifierGroupId, productId);
      if (!held?.quantity) return selection;
      const quantity = Math.max(0, held.quantity - units);
      logProductModifierEvent(EProductModifierAction.REMOVE, quantity, {
        modifierGroupId,
        productId,
        price: held.price,
      });
      return changeModifier(selection, modifierGroupId, productId, { quantity });
    });
  }

  return {
    modifiers,
    /** Pass a function that gets the latest selection, because `modifiers` can be stale until the next render. */
    change,
    onModifiersChange: (selection: SelectedModifierGroup[]) => void change(() => selection),
    increment,
    decrement: (target: Target) => reduceBy(target, 1),
    remove: (target: Target) => reduceBy(target, Infinity),
    replace({
      modifierGroupId,
      oldProductId,
      newProductId,
      quantity,
      price,
      sizeGroupId,
      modifierGroups,
    }: Replacement) {
      const next = { productId: newProductId, price, quantity, sizeGroupId, modifierGroups };
      change((selection) => replaceModifier(selection, modifierGroupId, oldProductId, next));
    },
    singleSelect(addition: Addition) {
      change((selection) => clearGroup(selection, addition.modifierGroupId));
      increment(addition);
    },
    setModifiersOfModifier(groupId: string, modifierId: string, groups: readonly SelectedModifierGroup[]) {
      change((selection) => changeModifier(selection, groupId, modifierId, { modifierGroups: [...groups] }));
    },

    getModifiersOfModifier: (groupId: string, modifierId: string) =>
      findModifier(modifiers, groupId, modifierId)?.modifierGroups,
    getItemSelectionStatus(groupId: string, modifierId: string) {
      const quantity = findModifier(modifiers, groupId, modifierId)?.quantity ?? 0;
      return { isSelected: quantity > 0, quantity };
    },
    getGroupMaxStatus: (groupId: string, maximum?: number) =>
      maximum !== undefined && (countChosenUnits(modifiers, groupId) ?? 0) >= maximum,
    getGroupMinStatus: (groupId: string, minimum?: number) =>
      minimum !== undefined && (countChosenUnits(modifiers, groupId) ?? 0) <= minimum,
    /** Returns the group's "none" item, such as "No Sauce", if it is chosen. */
    getWithoutAnythingModifier(group: AnyModifierGroup) {
      const item = group.modifierItems?.find(({ withoutAnything }) => withoutAnything);
      const held = findModifier(modifiers, group.productGroupId, item?.modifierProductId);
      return held?.quantity === 1 ? held : undefined;
    },
    checkIsModifierRemovable({ modifierGroupId, productId, minGroupQuantity }: Target & { minGroupQuantity?: number }) {
      const others = countChosenUnits(modifiers, modifierGroupId, productId);
      return others !== undefined && others >= (minGroupQuantity ?? 0);
    },
  };
}
