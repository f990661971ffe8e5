/** A row that shows a modifier of a dish, for example in the bag. `string` is the text of the row. */
export type ModifierRow = {
  string: string;
  /** The price of one unit. */
  price?: number;
  quantity: number;
  /** How many units the customer pays for, if the others are free. If missing, all units cost `price`. */
  chargedUnits?: number;
  /** `undefined` if the customer has removed this default modifier. The row then says, for example, "No onions". */
  productId?: string;
  isAvailable?: boolean;
};

/** An item of a combo, such as the drink, with its modifiers. */
export type ChildRow = {
  name?: string;
  /** The name without the size, for brands that show the size separately. */
  parentName?: string;
  sizeGroupName?: string;
  defaultPrice?: number;
  productId: string;
  isAvailable?: boolean;
  modifiers?: ModifierRow[];
};

/**
 * A row below a dish's name, for example in the bag. `string` is the row's text. `topLevelRow` marks a combo's item,
 * whose modifiers follow in their own rows.
 */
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

/** Returns the rows that show the modifiers of a dish, for example in the bag. `parentItemName` is the dish's name. */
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

/**
 * Returns the rows that show a combo's items, for example in the bag. Each item's row is followed by its modifiers'
 * rows.
 */
export function convertChildItemsIntoDisplayItems(
  children: readonly ChildRow[] = [],
  parentItemName?: string,
  /**
   * If true, an item's size is in the row's field `sizeGroupName`. Otherwise, the size is part of the row's text
   * (`string`).
   */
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
