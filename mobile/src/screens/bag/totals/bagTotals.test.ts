import { BRAND_IDS } from '../../../config/brandIds';
import { calculateBagTotals, type TotalsFacts } from './bagTotals';

/** The lines' own promotional prices save 1.10. */
const BAG: TotalsFacts = {
  menuSubtotal: 20.1,
  lineSubtotal: 19,
  discountedPrice: '15.10',
  isDealFulfilled: true,
  isPromoCodeApplied: false,
  isPromoCodeExpired: false,
  isNewOms: true,
};

test.each<[keyof typeof BRAND_IDS, Partial<TotalsFacts>, total: number, discounts: number, promoShare: number]>([
  ['Mervos', {}, 14, 6.1, 0],
  ['Mervos', { isDealFulfilled: false }, 19, 1.1, 0],
  ['Mervos', { discountedPrice: '0.50' }, 0, 20.1, 0],
  ['ZAQ', { isPromoCodeApplied: true }, 14, 1.1, 5],
  ['Nobix', { isDealFulfilled: false }, 15.1, 5, 0],
  ['Nobix', { discountedPrice: '0.00' }, 0, 20.1, 0],
  ['Nobix', { discountedPrice: undefined }, 19, 1.1, 0],
  ['Nobix', { isPromoCodeExpired: true }, 19, 1.1, 0],
  ['Nobix', { isPromoCodeExpired: true, isNewOms: false }, 15.1, 5, 0],
])('%s with %j costs %d', (brand, facts, total, discounts, promoShare) => {
  expect(calculateBagTotals({ ...BAG, ...facts }, BRAND_IDS[brand])).toEqual({
    subtotal: 20.1,
    total,
    discounts,
    promoShare,
  });
});
