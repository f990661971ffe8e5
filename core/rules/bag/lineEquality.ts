import type { ChildLine, NewBagLine, SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import { isDeepEqual } from '../values/isDeepEqual';

/** The bag merges equal lines. */
export type LineEqualityOptions = {
  /** If true, details of a combo's items, such as their sequence and quantities, must match, too. */
  childProductModifierItemsSupport?: boolean;
  /** If true, a modifier without a price equals one with the price 0. */
  updateModifierPriceIfUndefined?: boolean;
  /** Groups with default modifiers. If set, an empty selection in any other group is ignored. */
  groupIdsWithDefaults?: readonly string[];
};

type ComparedLine = Pick<NewBagLine, 'productId' | 'price' | 'priceType' | 'modifierGroups' | 'childItems'>;

const sortedById = <Item extends { productId: string }>(items?: readonly Item[]): Item[] =>
  [...(items ?? [])].sort((a, b) => Number(a.productId > b.productId) - Number(a.productId < b.productId));

/** For comparing modifiers. Their sequence makes no difference. */
export function serializeModifiers(modifiers?: readonly SelectedModifier[]): string {
  const keys = sortedById(modifiers).map(({ productId, quantity, sizeGroupId, price, modifierGroups }) => {
    const size = sizeGroupId ? `${sizeGroupId}:` : '';
    return `${productId}:${quantity}:${size}${price ?? 'none'}${serializeModifierGroups(modifierGroups)}`;
  });
  return `[${keys.join(',')}]`;
}

/** For comparing modifier groups. Their sequence makes no difference. */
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
      // Some selections list removed modifiers (quantity 0), and others omit them. Both mean the same dish.
      .filter(({ quantity }) => quantity > 0)
      .map((modifier) => ({ ...modifier, price: modifier.price ?? fallbackPrice })),
  }));
  // If a group has default modifiers, an empty selection means that the customer has removed them.
  const mayHaveDefaults = (groupId: string) => groupIdsWithDefaults?.includes(groupId) ?? true;
  const isCompared = ({ productId, modifiers }: SelectedModifierGroup) =>
    !!modifiers?.length || mayHaveDefaults(productId);
  return serializeModifierGroups(chosen.filter(isCompared));
}

/** The sequence of the choices makes no difference. */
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

/** Ignores the lines' quantities. */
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
