import {
  type BagDiscount,
  type BagLine,
  type DiscountLine,
  type Offer,
  type OfferApplicability,
  PriceType,
} from '@corvane/core';

/** A line that a discount covers, in the format of the price request. */
export type AppliedItem = { lineItemId: number; menuItemId: string; quantity: number };

const toAppliedItem = ({ lineItemId, productId, quantity }: BagLine): AppliedItem => ({
  lineItemId,
  menuItemId: productId,
  quantity,
});

/** Returns the lines that an automatic discount covers. */
export const getAppliedAutoDiscountItems = (
  lines: readonly BagLine[] = [],
  applicability?: OfferApplicability,
): AppliedItem[] =>
  (applicability?.eligibleIds ?? [])
    .flatMap(({ menuId }) =>
      // Lines with an automatic discount have this price type, even outside the happy hour.
      lines.filter((line) => line.productId === menuId && line.priceType === PriceType.HAPPY_HOUR),
    )
    .map(toAppliedItem);

/** Returns the lines to which an offer gives a discount. */
export const getAppliedDiscountItems = (lines: readonly DiscountLine[] = []): AppliedItem[] =>
  lines.filter(({ discountableQuantity = 0, offers }) => discountableQuantity > 0 && offers?.length).map(toAppliedItem);

export const isAppliedAsPartOfOffer = (isEnabled?: boolean, line?: Pick<DiscountLine, 'offers'>): boolean =>
  !!isEnabled && !!line?.offers?.length;

/** Despite the plural name, returns only one line: the first that has `offers`. */
export const findDiscountedItems = (discount?: BagDiscount): DiscountLine | undefined =>
  discount?.items?.find(({ offers }) => offers?.length);

/** True if `name` is the offer's `userOfferId` or its code. Back ends use either of them to name an offer. */
export const hasIdOrCode = ({ code, userOfferId }: Pick<Offer, 'code' | 'userOfferId'>, name: string | undefined) =>
  !!name && (name === userOfferId || name === code);
