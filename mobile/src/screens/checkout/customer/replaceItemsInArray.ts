/** Returns a copy of the list in which two items have swapped positions. */
export function replaceItemsInArray<Item>(items: readonly Item[], first: number, second: number): Item[] {
  const copy = [...items];
  copy.splice(first, 1, ...items.slice(second, second + 1));
  copy.splice(second, 1, ...items.slice(first, first + 1));
  return copy;
}
