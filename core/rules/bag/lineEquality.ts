import type { ChildLine, NewBagLine, SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';

/** What counts as the same line: two settings of the brand, and what comes with the dish at this restaurant. */
export type LineEqualityOptions = {
  /** A combo's children must be identical, slot by slot. */
  childProductModifierItemsSupport?: boolean;
  /** A modifier without a price counts as one that costs 0. */
  updateModifierPriceIfUndefined?: boolean;
  /**
   * The groups from which something comes with the dish here. Only in these does a line without any choice differ from one that doesn't
   * name the group. Without this list it does in all groups, since something may come with the dish elsewhere.
   */
  groupIdsWithDefaults?: readonly string[];
};

type ComparedLine = Pick<NewBagLine, 'productId' | 'price' | 'priceType' | 'modifierGroups' | 'childItems'>;

const sortedById = <Item extends { productId: string }>(items?: readonly Item[]): Item[] =>
  [...(items ?? [])].sort((a, b) => Number(a.productId > b.productId) - Number(a.productId < b.productId));

export function serializeModifiers(modifiers?: readonly SelectedModifier[]): string {
  const keys = sortedById(modifiers).map(({ productId, quantity, sizeGroupId, price, modifierGroups }) => {
    const size = sizeGroupId ? `${sizeGroupId}:` : '';
    return `${productId}:${quantity}:${size}${price ?? 'none'}${serializeModifierGroups(modifierGroups)}`;
  });
  return `[${keys.join(',')}]`;
}

export function serializeModifierGroups(groups?: readonly SelectedModifierGroup[]): string {
  const keys = sortedById(groups).map(({ productId, modifiers }) => `${productId}${serializeModifiers(modifiers)}`);
  return `[${keys.join('|')}]`;
}

function keyOfChosen(
  groups: readonly SelectedModifierGroup[] | undefined,
  fallbackPrice: number | undefined,
  usualGroupIds?: readonly string[],
): string {
  const chosen = (groups ?? []).map(({ productId, modifiers }) => ({
    productId,
    modifiers: (modifiers ?? [])
      .filter(({ quantity }) => quantity > 0)
      .map((modifier) => ({ ...modifier, price: modifier.price ?? fallbackPrice })),
  }));
  const counts = ({ productId, modifiers }: SelectedModifierGroup) =>
    !!modifiers?.length || !usualGroupIds || usualGroupIds.includes(productId);
  return serializeModifierGroups(chosen.filter(counts));
}

/**
 * Order and modifiers of quantity 0 make no difference. It does if only one of them names a group: without a word about it, the dish has
 * what comes with it there.
 */
export function isModifierGroupsEqual(
  first?: readonly SelectedModifierGroup[],
  second?: readonly SelectedModifierGroup[],
  updateModifierPriceIfUndefined = false,
  usualGroupIds?: readonly string[],
): boolean {
  const fallbackPrice = updateModifierPriceIfUndefined ? 0 : undefined;
  return keyOfChosen(first, fallbackPrice, usualGroupIds) === keyOfChosen(second, fallbackPrice, usualGroupIds);
}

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

/** Whether the two are the same food at the same price, so that the bag shows them as one line. */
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
