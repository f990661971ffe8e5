/** Returns a copy of `items` in which the items at `first` and `second` replace each other. */
export function replaceItemsInArray<Item>(items: readonly Item[], first: number, second: number): Item[] {
  const copy = [...items];
  copy.splice(first, 1, ...items.slice(second, second + 1));
  copy.splice(second, 1, ...items.slice(first, first + 1));
  return copy;
}
