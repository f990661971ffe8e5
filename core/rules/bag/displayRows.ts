/** A modifier, as the bag shows it under a dish. `string` is the text of the row. */
export type ModifierRow = {
  string: string;
  /** The price of one unit. */
  price?: number;
  quantity: number;
  /** How many units cost extra. By default, all of them do. */
  chargedUnits?: number;
  /** Absent if the row names a default modifier that the customer has removed. */
  productId?: string;
  isAvailable?: boolean;
};

/** An item of a combo, such as the drink, with its modifiers. */
export type ChildRow = {
  name?: string;
  /** The name without the size. */
  parentName?: string;
  sizeGroupName?: string;
  defaultPrice?: number;
  productId: string;
  isAvailable?: boolean;
  modifiers?: ModifierRow[];
};

/** One row under a line of the bag: an item of a combo (`topLevelRow`) or a modifier. */
export type DisplayItem = {
  string: string;
  parentItemName?: string;
  topLevelRow: boolean;
  price: number;
  quantity: number;
  productId?: string;
  isAvailable?: boolean;
  sizeGroupName?: string;
};

export function convertModifiersIntoDisplayItems(
  modifiers: readonly ModifierRow[] = [],
  parentItemName?: string,
): DisplayItem[] {
  return modifiers.map(({ string, price = 0, quantity, chargedUnits = quantity, productId, isAvailable }) => ({
    string,
    parentItemName,
    topLevelRow: false,
    price: price * chargedUnits,
    quantity,
    productId,
    isAvailable,
  }));
}

export function convertChildItemsIntoDisplayItems(
  children: readonly ChildRow[] = [],
  parentItemName?: string,
  usesSizeNames = false,
): DisplayItem[] {
  return children.flatMap(({ name = '', parentName = name, sizeGroupName, ...child }) => [
    {
      ...(usesSizeNames && sizeGroupName ? { string: parentName, sizeGroupName } : { string: name }),
      parentItemName,
      topLevelRow: true,
      price: child.defaultPrice ?? 0,
      quantity: 1,
      productId: child.productId,
      isAvailable: child.isAvailable,
    },
    ...convertModifiersIntoDisplayItems(child.modifiers, name),
  ]);
}
