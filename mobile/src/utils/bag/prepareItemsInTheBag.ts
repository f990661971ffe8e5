import {
  type BagLine,
  type DiscountLine,
  getChildItemsWithLineIds,
  getNextLineId,
  isAutoDiscount,
  type MenuProducts,
  type Offer,
  PriceType,
} from '@corvane/core';
import { hasIdOrCode } from '../offers/appliedDiscounts';
import { extractProductIdsFromChildItems, extractProductIdsFromModifierGroups } from './lineContents';
import { mergeEqualBagItems } from './mergeEqualBagItems';
import { updateBagItemsPrices, withPrice } from './refreshPrices';

/** A line of the discount response (`priced`), and the bag's units that match it (`taken`). */
type Claim = {
  priced: DiscountLine;
  /** The number of units that still have no match in the bag. */
  missing: number;
  taken: BagLine[];
};

const choicesOf = (line: BagLine) =>
  [...extractProductIdsFromModifierGroups(line), ...extractProductIdsFromChildItems(line)].sort().join();

// Rules that match a line of the discount response with a line of the bag. The most exact rule comes first.
const MATCHES_BY_CERTAINTY: ((line: BagLine, priced: DiscountLine) => boolean)[] = [
  (line, priced) => line.lineItemId === priced.lineItemId,
  // Compare the customer's choices, because merging or splitting lines may have changed the ids.
  (line, priced) => choicesOf(line) === choicesOf(priced),
  // Accept any line of this product, or the app would ignore the response. `claimUnits` compares the products.
  () => true,
];

function claimUnits(lines: readonly BagLine[], discountLines: readonly DiscountLine[]) {
  const stock = lines.map((line) => ({ ...line }));
  const claims = discountLines.map((priced): Claim => ({ priced, missing: priced.quantity, taken: [] }));

  for (const matches of MATCHES_BY_CERTAINTY) {
    for (const claim of claims) {
      for (const line of stock) {
        const quantity = Math.min(line.quantity, claim.missing);
        if (!(quantity > 0) || line.productId !== claim.priced.productId || !matches(line, claim.priced)) continue;
        claim.taken.push({ ...line, quantity });
        claim.missing -= quantity;
        line.quantity -= quantity;
      }
    }
  }
  return { claims, unclaimed: stock.filter(({ quantity }) => quantity > 0) };
}

function linesWithResponsePrice({ priced, taken }: Claim, offers: readonly Offer[]) {
  const name = priced.offers?.[0]?.code;
  const offer = offers.find((candidate) => hasIdOrCode(candidate, name));
  const price = Number(priced.discountedPrice ?? priced.price) || 0;
  return taken.map((line) => ({
    ...withPrice(line, price, isAutoDiscount(offer) ? PriceType.HAPPY_HOUR : undefined),
    lineItemId: priced.lineItemId,
    isDiscounted: Number(priced.price) > Number(priced.discountedPrice),
  }));
}

function withDistinctIds(lines: readonly BagLine[], reservedIds: readonly number[]): BagLine[] {
  const result: BagLine[] = [];
  const reserved = reservedIds.map((lineItemId) => ({ lineItemId }));
  for (const line of lines) {
    const isTaken = [...result, ...reserved].some(({ lineItemId }) => lineItemId === line.lineItemId);
    const lineItemId = isTaken ? getNextLineId([...lines, ...result, ...reserved]) : line.lineItemId;
    result.push(getChildItemsWithLineIds({ ...line, lineItemId }));
  }
  return result;
}

/** The bag's new lines, with the prices of the discount response. `undefined` if the response is stale. */
export function prepareItemsInTheBag(
  lines: readonly BagLine[],
  discountLines: readonly DiscountLine[] = [],
  products?: MenuProducts,
  offers: readonly Offer[] = [],
  reservedIds: readonly number[] = [],
): BagLine[] | undefined {
  const { claims, unclaimed } = claimUnits(updateBagItemsPrices(lines, products), discountLines);
  // The response is stale if it contains units that the bag doesn't have.
  if (claims.some(({ missing }) => missing > 0)) return undefined;

  const repriced = mergeEqualBagItems(claims.flatMap((claim) => linesWithResponsePrice(claim, offers)))
    .sort((a, b) => Number(b.isDiscounted) - Number(a.isDiscounted))
    .map(({ isDiscounted: _, ...line }) => line);
  // The response lacks the `unclaimed` lines, such as sold-out dishes, because the request leaves them out.
  return withDistinctIds([...repriced, ...unclaimed], reservedIds);
}
