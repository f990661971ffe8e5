import type { ChildLine, NewBagLine, SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';

/** Options that define when two lines of the bag are equal. The bag merges equal lines. */
export type LineEqualityOptions = {
  /**
   * If false, combos are equal if their items have the same products, prices and modifiers. If true, details such as
   * the items' sequence and quantities must match, too.
   */
  childProductModifierItemsSupport?: boolean;
  /** If true, a modifier without a price equals one with the price 0. */
  updateModifierPriceIfUndefined?: boolean;
  /**
   * The ids of the product's groups with default modifiers. If set, empty selections in its other groups are ignored,
   * because they don't change the dish.
   */
  groupIdsWithDefaults?: readonly string[];
};

type ComparedLine = Pick<NewBagLine, 'productId' | 'price' | 'priceType' | 'modifierGroups' | 'childItems'>;

const sortedById = <Item extends { productId: string }>(items?: readonly Item[]): Item[] =>
  [...(items ?? [])].sort((a, b) => Number(a.productId > b.productId) - Number(a.productId < b.productId));

/** Returns a string for comparing lists of modifiers. Their sequence makes no difference. */
export function serializeModifiers(modifiers?: readonly SelectedModifier[]): string {
  const keys = sortedById(modifiers).map(({ productId, quantity, sizeGroupId, price, modifierGroups }) => {
    const size = sizeGroupId ? `${sizeGroupId}:` : '';
    return `${productId}:${quantity}:${size}${price ?? 'none'}${serializeModifierGroups(modifierGroups)}`;
  });
  return `[${keys.join(',')}]`;
}

/** Returns a string for comparing lists of modifier groups. Their sequence makes no difference. */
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
      // Skip removed modifiers (quantity 0). Some selections list them and others don't, but both mean the same dish.
      .filter(({ quantity }) => quantity > 0)
      .map((modifier) => ({ ...modifier, price: modifier.price ?? fallbackPrice })),
  }));
  // Ignore groups without default modifiers if nothing is chosen there. If a group has defaults, an empty selection
  // means that the customer has removed them. Without `groupIdsWithDefaults`, compare every group, because any of them
  // may have defaults.
  const mayHaveDefaults = (groupId: string) => groupIdsWithDefaults?.includes(groupId) ?? true;
  const isCompared = ({ productId, modifiers }: SelectedModifierGroup) =>
    !!modifiers?.length || mayHaveDefaults(productId);
  return serializeModifierGroups(chosen.filter(isCompared));
}

/**
 * True if both selections contain the same choices at the same prices, even in a different sequence.
 * `LineEqualityOptions` explains the last two parameters.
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

/** True if two combos have the same items, with the same choices and prices. */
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
