import type { BagLine, NewBagLine } from '../../domain/records/bagLine';
import { isItemEqual, type LineEqualityOptions } from './lineEquality';
import { getChildItemsWithLineIds } from './lineIds';

/** A line as the product page returns it after an edit. Without a `quantity`, the old quantity stays. */
export type BagLineEdit = Omit<BagLine, 'quantity'> & { quantity?: number };

/**
 * The options for editing one line of the bag. `LineEqualityOptions` define which lines are equal and can be merged.
 */
export type BagEditOptions = LineEqualityOptions & {
  /** True if the line is in `unavailableItems` before the edit. */
  isUnavailableItem?: boolean;
  /** True if the line belongs in `unavailableItems` after the edit. */
  isStillUnavailable?: boolean;
};

/** Returns the edited line. Some fields, such as `listName`, keep their old value if the edit doesn't contain them. */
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

/**
 * Returns `line`, plus the other line's removed modifiers (quantity 0). Use this when you merge equal lines, so that
 * these removals aren't lost.
 */
export function withRemovedModifiersOf<Line extends NewBagLine>(
  line: Line,
  { modifierGroups }: Pick<NewBagLine, 'modifierGroups'>,
): Line {
  if (!modifierGroups) return line;
  const groups = new Map(line.modifierGroups?.map((group) => [group.productId, group]));
  for (const { productId, modifiers = [] } of modifierGroups) {
    const own = groups.get(productId)?.modifiers ?? [];
    const removals = modifiers.filter((modifier) => !own.some((named) => named.productId === modifier.productId));
    groups.set(productId, { productId, modifiers: [...own, ...removals] });
  }
  return { ...line, modifierGroups: [...groups.values()] };
}

/** Merges the edited line into an equal one, and returns all lines. Returns `undefined` if no line is equal. */
function mergeInto(lines: BagLine[], edited: BagLine, options: LineEqualityOptions): BagLine[] | undefined {
  const sameLines = lines.filter((line) => isItemEqual(line, edited, options));
  const withQuantity = (target: BagLine, quantity: number) =>
    lines.map((line) => (line === target ? { ...withRemovedModifiersOf(line, edited), quantity } : line));

  const oldVersion = sameLines.find(({ lineItemId }) => lineItemId === edited.lineItemId);
  // If only the quantity has changed, use the new quantity. Add the quantities only when two different lines are
  // merged, as below.
  if (oldVersion) return withQuantity(oldVersion, edited.quantity);

  const [twin] = sameLines;
  if (!twin) return undefined;
  return withQuantity(twin, twin.quantity + edited.quantity).filter((line) => line.lineItemId !== edited.lineItemId);
}

/** Returns the bag after an edit of one line. */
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
