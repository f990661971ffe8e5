import type { ChildLine, NewBagLine, SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';

/** The options for comparing two bag lines. */
export type LineEqualityOptions = {
  /** If true, two combos are equal only if their items are identical and in the same order. */
  childProductModifierItemsSupport?: boolean;
  /** If true, a modifier without a price equals one with the price 0. */
  updateModifierPriceIfUndefined?: boolean;
  /**
   * The ids of the modifier groups that have defaults at this restaurant. If a line contains such a group without
   * modifiers, the customer has removed the defaults. If the group is missing, the dish has its defaults. So these two
   * lines are different. For all other groups, an empty group equals a missing one. Without this list, an empty group
   * never equals a missing one, because another restaurant may have defaults for it.
   */
  groupIdsWithDefaults?: readonly string[];
};

type ComparedLine = Pick<NewBagLine, 'productId' | 'price' | 'priceType' | 'modifierGroups' | 'childItems'>;

const sortedById = <Item extends { productId: string }>(items?: readonly Item[]): Item[] =>
  [...(items ?? [])].sort((a, b) => Number(a.productId > b.productId) - Number(a.productId < b.productId));

/** Returns a string that is the same for equal modifiers, in whatever order they are listed. */
export function serializeModifiers(modifiers?: readonly SelectedModifier[]): string {
  const keys = sortedById(modifiers).map(({ productId, quantity, sizeGroupId, price, modifierGroups }) => {
    const size = sizeGroupId ? `${sizeGroupId}:` : '';
    return `${productId}:${quantity}:${size}${price ?? 'none'}${serializeModifierGroups(modifierGroups)}`;
  });
  return `[${keys.join(',')}]`;
}

/** Returns a string that is the same for equal groups of modifiers, in whatever order they are listed. */
export function serializeModifierGroups(groups?: readonly SelectedModifierGroup[]): string {
  const keys = sortedById(groups).map(({ productId, modifiers }) => `${productId}${serializeModifiers(modifiers)}`);
  return `[${keys.join('|')}]`;
}

function keyOfChosen(
  groups: readonly SelectedModifierGroup[] | undefined,
  fallbackPrice: number | undefined,
  groupIdsWithDefaults?: readonly string[],
): string {
  const chosen = (groups ?? []).map(({ productId, modifiers }) => ({
    productId,
    modifiers: (modifiers ?? [])
      .filter(({ quantity }) => quantity > 0)
      .map((modifier) => ({ ...modifier, price: modifier.price ?? fallbackPrice })),
  }));
  const isCompared = ({ productId, modifiers }: SelectedModifierGroup) =>
    !!modifiers?.length || !groupIdsWithDefaults || groupIdsWithDefaults.includes(productId);
  return serializeModifierGroups(chosen.filter(isCompared));
}

/**
 * True if both selections contain the same modifiers. Their order makes no difference, and removed modifiers (quantity
 * 0) are ignored. But a group without any modifiers can differ from a missing group: see `groupIdsWithDefaults`.
 */
export function isModifierGroupsEqual(
  first?: readonly SelectedModifierGroup[],
  second?: readonly SelectedModifierGroup[],
  updateModifierPriceIfUndefined = false,
  groupIdsWithDefaults?: readonly string[],
): boolean {
  const fallbackPrice = updateModifierPriceIfUndefined ? 0 : undefined;
  return (
    keyOfChosen(first, fallbackPrice, groupIdsWithDefaults) === keyOfChosen(second, fallbackPrice, groupIdsWithDefaults)
  );
}

/** True if two combos have the same items with the same choices. */
export function isChildItemsEqual(
  first: readonly ChildLine[] = [],
  second: readonly ChildLine[] = [],
  { childProductModifierItemsSupport, updateModifierPriceIfUndefined }: LineEqualityOptions = {},
): boolean {
  if (first.length !== second.length) return false;
  if (childProductModifierItemsSupport) {
    const withoutId = (child: ChildLine) => ({ ...child, lineItemId: undefined });
    return isDeepEqual(first.map(withoutId), second.map(withoutId));
  }

  const fallbackPrice = updateModifierPriceIfUndefined ? 0 : undefined;
  const keyOf = (child: ChildLine) =>
    `${child.productId}:${child.price}${keyOfChosen(child.modifierGroups, fallbackPrice)}`;
  return isDeepEqual(first.map(keyOf).sort(), second.map(keyOf).sort());
}

/** True if both lines have the same product, choices and price, so that the bag can merge them. */
export function isItemEqual(first: ComparedLine, second: ComparedLine, options: LineEqualityOptions = {}): boolean {
  return (
    first.productId === second.productId &&
    first.price === second.price &&
    first.priceType === second.priceType &&
    isModifierGroupsEqual(
      first.modifierGroups,
      second.modifierGroups,
      options.updateModifierPriceIfUndefined,
      options.groupIdsWithDefaults,
    ) &&
    isChildItemsEqual(first.childItems, second.childItems, options)
  );
}
