import type { BagLine, NewBagLine } from '../../domain/records/bagLine';
import { isItemEqual, type LineEqualityOptions } from './lineEquality';
import { getChildItemsWithLineIds } from './lineIds';

/** Without a `quantity`, the old quantity stays. */
export type BagLineEdit = Omit<BagLine, 'quantity'> & { quantity?: number };

export type BagEditOptions = LineEqualityOptions & {
  /** True if the line is in `unavailableItems` before the edit. */
  isUnavailableItem?: boolean;
  /** True if the line belongs in `unavailableItems` after the edit. */
  isStillUnavailable?: boolean;
};

/** Some fields, such as `listName`, keep their old value if the edit doesn't contain them. */
const lineAfterEdit = (edit: BagLineEdit, old?: BagLine): BagLine =>
  getChildItemsWithLineIds({
    ...edit,
    quantity: edit.quantity || old?.quantity || 1,
    categoryValidity: edit.categoryValidity?.length
      ? edit.categoryValidity
      : (old?.categoryValidity ?? edit.categoryValidity),
    listName: edit.listName ?? old?.listName,
    displayName: edit.displayName ?? old?.displayName,
    index: edit.index ?? old?.index,
  });

type Recipes = NewBagLine['usualIngredients'];

/** If an ingredient of a dish is only in one of the two recipes, the bag must note it. */
export const commonIngredients = (recipes: Recipes, others: Recipes): Recipes =>
  recipes && {
    ...others,
    ...Object.fromEntries(
      Object.entries(recipes).map(([dishId, ingredients]) => {
        const otherIngredients = others?.[dishId] ?? ingredients;
        return [dishId, ingredients.filter(({ id }) => otherIngredients.some((other) => other.id === id))];
      }),
    ),
  };

/** When equal lines are merged, this keeps the other line's removed modifiers (quantity 0), and its notes. */
export function withDetailsOf<Line extends NewBagLine>(
  merged: Line,
  other: Pick<NewBagLine, 'modifierGroups' | 'usualIngredients' | 'copyOf'>,
): Line {
  const { modifierGroups } = other;
  const line = {
    ...merged,
    usualIngredients: commonIngredients(merged.usualIngredients, other.usualIngredients),
    copyOf: other.copyOf ?? merged.copyOf,
  };
  if (!modifierGroups) return line;
  const groups = new Map(line.modifierGroups?.map((group) => [group.productId, group]));
  for (const { productId, modifiers = [] } of modifierGroups) {
    const own = groups.get(productId)?.modifiers ?? [];
    const removals = modifiers.filter((modifier) => !own.some((named) => named.productId === modifier.productId));
    groups.set(productId, { productId, modifiers: [...own, ...removals] });
  }
  return { ...line, modifierGroups: [...groups.values()] };
}

/** Returns `undefined` if no line equals the edited one. */
function mergeInto(lines: BagLine[], edited: BagLine, options: LineEqualityOptions): BagLine[] | undefined {
  const sameLines = lines.filter((line) => isItemEqual(line, edited, options));
  const withQuantity = (target: BagLine, quantity: number) =>
    lines.map((line) => (line === target ? { ...withDetailsOf(line, edited), quantity } : line));

  const oldVersion = sameLines.find(({ lineItemId }) => lineItemId === edited.lineItemId);
  // This is the same line with a new quantity. Only the quantities of two different lines are added.
  if (oldVersion) return withQuantity(oldVersion, edited.quantity);

  const [twin] = sameLines;
  if (!twin) return undefined;
  return withQuantity(twin, twin.quantity + edited.quantity).filter((line) => line.lineItemId !== edited.lineItemId);
}

export function modifyBagData<Bag extends { items: BagLine[]; unavailableItems: BagLine[] }>(
  bag: Bag,
  edit: BagLineEdit,
  options: BagEditOptions,
): Bag {
  const source = options.isUnavailableItem ? 'unavailableItems' : 'items';
  const target = options.isStillUnavailable ? 'unavailableItems' : 'items';
  const old = bag[source].find(({ lineItemId }) => lineItemId === edit.lineItemId);
  if (!old) return bag;
  const edited = lineAfterEdit(edit, old);
  const merged = options.isStillUnavailable ? undefined : mergeInto(bag[target], edited, options);

  if (source === target) {
    return { ...bag, [target]: merged ?? bag[target].map((line) => (line === old ? edited : line)) };
  }
  return {
    ...bag,
    [source]: bag[source].filter((line) => line !== old),
    [target]: merged ?? [...bag[target], edited],
  };
}
