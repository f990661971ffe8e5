/*
 * Builds the list of promo codes that customers of a brand can enter. The codes are the same for
 * the three brands, apart from the treats that two of them discount, so the list comes from a
 * function of the brand. A row's `id` is the code itself: `offersOf` in orderFromRow.ts finds the
 * row by it and copies it to the offer's `promoCode`.
 */
import { EOfferType } from '@corvane/core/domain';
import type { Brand } from '../brand';
import { FEE_WAIVER_ID, MANAGERS_DISCOUNT_ID, type OfferRow } from './offerFrom';

/**
 * PERCENT with 100 takes the whole price off. FIXED_AMOUNT with 0 takes nothing off by itself;
 * those rows are there for their `points` or their `posDiscountId`.
 */
const { FIXED_AMOUNT, PERCENT, BUY_X_GET_Y_SET_PRICE } = EOfferType;

/** If `isUsedUp` is true, the code has reached its limit of uses. `points` are bonus points. */
export type PromoCodeRow = OfferRow & { isForMembers?: boolean; isUsedUp?: boolean; points?: number };

/**
 * Display names from each brand's own menu, shared by TREAT and FREETREAT.
 */
const TREATS: Record<Brand, string[]> = {
  MERVOS: ['Apple Hand Pie', 'Brown Butter Cookie'],
  ZAQ: ['Fudge Brownie', 'Skillet Cookie'],
  NOBIX: ['Fudge Sundae', 'Soft-Serve Cone'],
};

// biome-ignore format: one code a row
export const promoCodesOf = (brand: Brand): PromoCodeRow[] => [
  { id: 'SAVE10', name: '10% Off Your Order', type: PERCENT, value: 10 },
  { id: 'FIVEOFF', name: '$5 Off Orders of $20 or More', type: FIXED_AMOUNT, value: 5, minimum: 20 },
  { id: 'ONTHEHOUSE', name: 'On the House', type: PERCENT, value: 100 },
  { id: 'MEMBERS', name: '$2 Off for Members', type: FIXED_AMOUNT, value: 2, isForMembers: true },
  { id: 'PTS100', name: '100 Bonus Points', type: FIXED_AMOUNT, value: 0, isForMembers: true, points: 100 },
  { id: 'PTSLATER', name: 'Bonus Points After Your Order', type: FIXED_AMOUNT, value: 0, isForMembers: true, points: 0 },
  { id: 'TREAT', name: '$1 Off a Treat', type: FIXED_AMOUNT, value: 1, on: TREATS[brand] },
  { id: 'FREETREAT', name: 'A Free Treat with Anything Else', type: BUY_X_GET_Y_SET_PRICE, value: 0, buy: [], on: TREATS[brand] },
  { id: 'EVENING', name: '20% Off After 7 PM', type: PERCENT, value: 20, hours: ['19:00', '23:59'] },
  { id: 'NOFEES', name: 'No Takeout or Delivery Fee', type: FIXED_AMOUNT, value: 0, posDiscountId: FEE_WAIVER_ID },
  { id: 'SORRY', name: '$4 from the Manager', type: FIXED_AMOUNT, value: 4, posDiscountId: MANAGERS_DISCOUNT_ID },
  { id: 'LOCAL', name: '15% Off at Our First Restaurant', type: PERCENT, value: 15, isAtFirstStoreOnly: true },
  { id: 'EXPIRED', name: 'Last Season’s Special', type: PERCENT, value: 25, days: -3 },
  { id: 'SOLDOUT', name: 'For the First Hundred Guests', type: PERCENT, value: 50, isUsedUp: true },
];
