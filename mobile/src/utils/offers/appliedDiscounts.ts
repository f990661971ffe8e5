import {
  type BagDiscount,
  type BagLine,
  type DiscountLine,
  type Offer,
  type OfferApplicability,
  PriceType,
} from '@corvane/core';

/** In the format of price requests. */
export type AppliedItem = { lineItemId: number; menuItemId: string; quantity: number };

const toAppliedItem = ({ lineItemId, productId, quantity }: BagLine): AppliedItem => ({
  lineItemId,
  menuItemId: productId,
  quantity,
});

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

export const getAppliedDiscountItems = (lines: readonly DiscountLine[] = []): AppliedItem[] =>
  lines.filter(({ discountableQuantity = 0, offers }) => discountableQuantity > 0 && offers?.length).map(toAppliedItem);

export const isAppliedAsPartOfOffer = (isEnabled?: boolean, line?: Pick<DiscountLine, 'offers'>): boolean =>
  !!isEnabled && !!line?.offers?.length;

/** Despite the name, returns only one line: the first that has `offers`. */
export const findDiscountedItems = (discount?: BagDiscount): DiscountLine | undefined =>
  discount?.items?.find(({ offers }) => offers?.length);

/** Back ends name an offer by its `userOfferId` or by its code. */
export const hasIdOrCode = ({ code, userOfferId }: Pick<Offer, 'code' | 'userOfferId'>, name: string | undefined) =>
  !!name && (name === userOfferId || name === code);
