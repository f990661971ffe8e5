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

/** The back end's list (`received`) may lack choices such as "no onions", which the phone's copy (`known`) has. */
function withKnownToppings(received: Groups = [], known: Groups = []): Groups | undefined {
  const lists = [received, known].filter(({ length }) => length > 0);
  // Some responses leave out all toppings.
  if (lists.length < 2) return lists[0];
  const groupsWithRemoved = known.filter(({ modifiers }) => modifiers?.some(isRemoved));
  const groupIds = new Set([...received, ...groupsWithRemoved].map(({ productId }) => productId));
  return [...groupIds].map((groupId) => {
    const receivedToppings = toppingsIn(received, groupId);
    const knownToppings = toppingsIn(known, groupId);
    const completed = receivedToppings.map((topping) => {
      const modifierGroups = withKnownToppings(
        topping.modifierGroups,
        findSame(knownToppings, topping)?.modifierGroups,
      );
      return modifierGroups ? { ...topping, modifierGroups } : topping;
    });
    const removed = knownToppings.filter((topping) => isRemoved(topping) && !findSame(receivedToppings, topping));
    return { productId: groupId, modifiers: [...completed, ...removed] };
  });
}

type Topping = { path: string; quantity: number };

/** Includes removed toppings (quantity 0). For a combo, also includes its items. */
const toppingsOf = ({ modifierGroups = [], childItems = [] }: Part, dishPath = ''): Topping[] =>
  [...modifierGroups.flatMap(({ modifiers = [] }): Part[] => modifiers), ...childItems].flatMap((part) => {
    const path = `${dishPath}/${part.productId}`;
    return [{ path, quantity: part.quantity }, ...toppingsOf(part, path)];
  });
const isSameDish = (one: Part, other: Part) => one.productId === other.productId;

/** Rates how well the back end's line matches the phone's copy (`known`). The first score counts most. */
const rateMatch = (received: PricedLine, known: PricedLine) => {
  const receivedToppings = toppingsOf(received);
  const knownToppings = toppingsOf(known);
  const sharedToppings = knownToppings.filter((topping) =>
    receivedToppings.some((other) => isDeepEqual(other, topping)),
  ).length;
  const sameLineId = Number(received.lineItemId === known.lineItemId);
  const sameQuantity = Number(received.quantity === known.quantity);
  // Prefer lines with removed toppings, such as "no onions", because `completeLine` can add these to `received`.
  const removedToppings = knownToppings.filter(isRemoved).length;
  // Servers may change the line id, so the toppings count more.
  return [sharedToppings, sameLineId, sameQuantity, removedToppings];
};

/** Sorts the best match first. */
const compareRatings = (one: number[], other: number[]) =>
  other.map((value, index) => value - (one[index] ?? 0)).find((difference) => difference !== 0) ?? 0;

/** True if both may be the same line of the order. */
function canMatch(received: PricedLine, known: PricedLine, receivedLines: PricedLine[]): boolean {
  const others = receivedLines.filter((line) => line !== received);
  const hasUniqueNumber = !others.some(({ lineItemId }) => lineItemId === received.lineItemId);
  const isKnownByNumber = received.lineItemId === known.lineItemId && hasUniqueNumber;
  // Some responses leave out all toppings. But if the same dish has some in another line, this line has none.
  const areToppingsListed = others.some((line) => isSameDish(line, received) && line.modifierGroups?.length);
  const isPlain = !received.modifierGroups?.length && areToppingsListed;
  return isSameDish(received, known) && (!isPlain || isKnownByNumber || toppingsOf(known).every(isRemoved));
}

const completeLine = (received: PricedLine, known?: PricedLine): PricedLine => ({
  ...known,
  ...received,
  modifierGroups: withKnownToppings(received.modifierGroups, known?.modifierGroups),
  childItems: completeOrderLines(received.childItems, known?.childItems),
});

/** A response can lack details of an order, such as removed toppings. The phone's copy (`knownLines`) has them. */
export function completeOrderLines(receivedLines?: PricedLine[], knownLines?: PricedLine[]): PricedLine[] | undefined {
  if (!receivedLines?.length) return knownLines ?? receivedLines;
  const withUnmatchedUnits = (line: PricedLine) => ({ line, unmatchedUnits: line.quantity ?? 1 });
  const receivedEntries = receivedLines.map((line) => ({ ...withUnmatchedUnits(line), parts: [] as PricedLine[] }));
  const knownEntries = (knownLines ?? []).map(withUnmatchedUnits);

  const usedIds = receivedLines.map(({ lineItemId = 0 }) => lineItemId);
  function unusedIdFor({ lineItemId = 0 }: PricedLine): number {
    const id = usedIds.includes(lineItemId) ? Math.max(...usedIds) + LINE_ID_STEP : lineItemId;
    usedIds.push(id);
    return id;
  }

  const bestMatchesFirst = receivedEntries
    .flatMap((received) =>
      knownEntries
        .filter((known) => canMatch(received.line, known.line, receivedLines))
        .map((known) => ({ received, known, rating: rateMatch(received.line, known.line) })),
    )
    .sort((a, b) => compareRatings(a.rating, b.rating));

  for (const { received, known } of bestMatchesFirst) {
    const quantity = Math.min(received.unmatchedUnits, known.unmatchedUnits);
    if (quantity <= 0) continue;
    received.unmatchedUnits -= quantity;
    known.unmatchedUnits -= quantity;
    const part = completeLine(received.line, known.line);
    // The server may have merged dishes with different toppings into one line. Only equal units stay together.
    const equalPart = received.parts.find((earlier) => isDeepEqual(toppingsOf(earlier), toppingsOf(part)));
    if (equalPart) equalPart.quantity += quantity;
    else {
      const isFirstPart = received.parts.length === 0;
      received.parts.push({ ...part, quantity, ...(!isFirstPart && { lineItemId: unusedIdFor(known.line) }) });
    }
  }

  return receivedEntries.flatMap(({ line, unmatchedUnits, parts: [firstPart, ...otherParts] }) => [
    firstPart ? { ...firstPart, quantity: firstPart.quantity + unmatchedUnits } : completeLine(line),
    ...otherParts,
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

/** A response can lack details such as removed toppings, which the app has sent. */
export const completeFromSentLines = (
  receivedLines: PricedLine[] | undefined,
  sentProducts: readonly TallyProduct[],
): PricedLine[] => completeOrderLines(receivedLines, sentProducts.map(foodOf)) ?? [];
