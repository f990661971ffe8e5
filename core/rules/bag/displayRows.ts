/** A row for a modifier of a dish. `string` is the row's text. */
export type ModifierRow = {
  string: string;
  /** The price of one unit. */
  price?: number;
  quantity: number;
  /** How many units the customer pays for, if the others are free. If missing, all units cost `price`. */
  chargedUnits?: number;
  /** `undefined` for a removed default modifier. The row then says, for example, "No onions". */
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

/** `string` is the row's text. `topLevelRow` marks a combo's item, whose modifiers follow in their own rows. */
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

/** `parentItemName` is the dish's name. */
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

/** Each item's row is followed by the rows of its modifiers. */
export function convertChildItemsIntoDisplayItems(
  children: readonly ChildRow[] = [],
  parentItemName?: string,
  /** If true, an item's size is in `sizeGroupName` instead of the row's text. */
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
