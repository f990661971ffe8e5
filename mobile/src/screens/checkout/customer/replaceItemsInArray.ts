/** Despite the name, swaps two items: those at the indexes `first` and `second`. */
export function replaceItemsInArray<Item>(items: readonly Item[], first: number, second: number): Item[] {
  const copy = [...items];
  copy.splice(first, 1, ...items.slice(second, second + 1));
  copy.splice(second, 1, ...items.slice(first, first + 1));
  return copy;
}
