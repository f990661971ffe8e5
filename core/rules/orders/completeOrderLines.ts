import type { SelectedModifier, SelectedModifierGroup } from '../../domain/records/bagLine';
import type { PricedLine, TallyProduct } from '../../domain/records/tally';
import { LINE_ID_STEP } from '../bag/lineIds';
import { isDeepEqual } from '../values/isDeepEqual';

type Groups = SelectedModifierGroup[];
type Part = { productId: string; quantity: number; modifierGroups?: Groups; childItems?: Part[] };

const isRemoved = ({ quantity }: { quantity: number }) => quantity === 0;
const findSame = (toppings: SelectedModifier[], { productId }: Part) =>
  toppings.find((topping) => topping.productId === productId);
const toppingsIn = (groups: Groups, groupId: string) =>
  groups.filter(({ productId }) => productId === groupId).flatMap(({ modifiers = [] }) => modifiers);

/**
 * Adds the removed toppings that the phone knows, because a response may leave them out. If one of the lists is empty,
 * returns the other one.
 */
function withKnownToppings(told: Groups = [], known: Groups = []): Groups | undefined {
  const lists = [told, known].filter(({ length }) => length > 0);
  if (lists.length < 2) return lists[0];
  const groupsWithRemoved = known.filter(({ modifiers }) => modifiers?.some(isRemoved));
  const groupIds = new Set([...told, ...groupsWithRemoved].map(({ productId }) => productId));
  return [...groupIds].map((groupId) => {
    const named = toppingsIn(told, groupId);
    const own = toppingsIn(known, groupId);
    const completed = named.map((topping) => {
      const modifierGroups = withKnownToppings(topping.modifierGroups, findSame(own, topping)?.modifierGroups);
      return modifierGroups ? { ...topping, modifierGroups } : topping;
    });
    const removed = own.filter((topping) => isRemoved(topping) && !findSame(named, topping));
    return { productId: groupId, modifiers: [...completed, ...removed] };
  });
}

type Topping = { path: string; quantity: number };

/** Lists a dish's toppings, also removed ones (quantity 0). For a combo, includes its items and their toppings. */
const toppingsOf = ({ modifierGroups = [], childItems = [] }: Part, dishPath = ''): Topping[] =>
  [...modifierGroups.flatMap(({ modifiers = [] }): Part[] => modifiers), ...childItems].flatMap((part) => {
    const path = `${dishPath}/${part.productId}`;
    return [{ path, quantity: part.quantity }, ...toppingsOf(part, path)];
  });
const isSameDish = (one: Part, other: Part) => one.productId === other.productId;

/**
 * Rates how well a line of a response matches a line that the phone knows. The most important criterion comes first.
 * Shared toppings count more than the line's number, because servers may renumber the lines.
 */
const signsOf = (told: PricedLine, own: PricedLine) => {
  const toppings = toppingsOf(told);
  const ownToppings = toppingsOf(own);
  const sharedToppings = ownToppings.filter((topping) => toppings.some((other) => isDeepEqual(other, topping))).length;
  const sameNumber = Number(told.lineItemId === own.lineItemId);
  const sameQuantity = Number(told.quantity === own.quantity);
  // If everything else is equal, prefer the line with more removed toppings. Otherwise pickles that the customer has
  // removed could come back.
  const removedToppings = ownToppings.filter(isRemoved).length;
  return [sharedToppings, sameNumber, sameQuantity, removedToppings];
};
const compareSigns = (one: number[], other: number[]) =>
  other.map((sign, at) => sign - (one[at] ?? 0)).find((difference) => difference !== 0) ?? 0;

/**
 * True if a line of the response can be this line of the phone. If the response names toppings for one burger but not
 * for another, the second one is plain. So it can't be the phone's burger with bacon, unless its number proves it.
 */
function canBe(told: PricedLine, own: PricedLine, lines: PricedLine[]): boolean {
  const others = lines.filter((line) => line !== told);
  const isKnownByNumber =
    told.lineItemId === own.lineItemId && !others.some(({ lineItemId }) => lineItemId === told.lineItemId);
  const isPlain =
    !told.modifierGroups?.length && others.some((line) => isSameDish(line, told) && line.modifierGroups?.length);
  return isSameDish(told, own) && (!isPlain || isKnownByNumber || toppingsOf(own).every(isRemoved));
}

const completed = (line: PricedLine, own?: PricedLine): PricedLine => ({
  ...own,
  ...line,
  modifierGroups: withKnownToppings(line.modifierGroups, own?.modifierGroups),
  childItems: completeOrderLines(line.childItems, own?.childItems),
});

/**
 * Returns the order's lines from a response, completed with what only the phone knows, such as removed toppings.
 * Servers may split and merge lines. So a line of the response can match several lines of the phone, and is split if
 * their toppings differ.
 */
export function completeOrderLines(lines?: PricedLine[], known?: PricedLine[]): PricedLine[] | undefined {
  if (!lines?.length) return known ?? lines;
  const withCount = (line: PricedLine) => ({ line, left: line.quantity ?? 1 });
  const answer = lines.map((line) => ({ ...withCount(line), parts: [] as PricedLine[] }));
  const phone = (known ?? []).map(withCount);
  const numbers = lines.map(({ lineItemId = 0 }) => lineItemId);
  /** Returns the phone's number for this part, or a new one if another line already has this number. */
  function numberFor({ lineItemId = 0 }: PricedLine): number {
    const number = numbers.includes(lineItemId) ? Math.max(...numbers) + LINE_ID_STEP : lineItemId;
    numbers.push(number);
    return number;
  }
  const pairs = answer
    .flatMap((told) => phone.filter((own) => canBe(told.line, own.line, lines)).map((own) => ({ told, own })))
    .map((pair) => ({ ...pair, signs: signsOf(pair.told.line, pair.own.line) }))
    .sort((a, b) => compareSigns(a.signs, b.signs));

  for (const { told, own } of pairs) {
    const quantity = Math.min(told.left, own.left);
    if (quantity <= 0) continue;
    told.left -= quantity;
    own.left -= quantity;
    const part = completed(told.line, own.line);
    const equal = told.parts.find((earlier) => isDeepEqual(toppingsOf(earlier), toppingsOf(part)));
    if (equal) equal.quantity += quantity;
    else told.parts.push({ ...part, quantity, ...(told.parts.length > 0 && { lineItemId: numberFor(own.line) }) });
  }
  return answer.flatMap(({ line, left, parts: [first, ...others] }) => [
    first ? { ...first, quantity: first.quantity + left } : completed(line),
    ...others,
  ]);
}

const foodOf = ({
  lineItemId = 0,
  productId,
  price,
  quantity,
  modifierGroups,
  childItems,
}: TallyProduct): PricedLine => ({
  lineItemId,
  productId,
  price,
  quantity,
  modifierGroups,
  childItems: childItems?.map(foodOf),
});

/** Returns the lines of a response, completed with what the app has sent, such as removed toppings. */
export const completeFromSentLines = (lines: PricedLine[] | undefined, sent: readonly TallyProduct[]): PricedLine[] =>
  completeOrderLines(lines, sent.map(foodOf)) ?? [];
