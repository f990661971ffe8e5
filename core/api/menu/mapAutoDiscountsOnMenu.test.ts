import { EOfferType } from '../../domain/enums/offers';
import type { OfferApplicability } from '../../domain/records/offer';
import { aProduct, productsOf } from '../../testing/builders';
import { mapAutoDiscountsOnMenu } from './mapAutoDiscountsOnMenu';

const products = productsOf(
  aProduct({ id: 'shake', defaultPrice: 3.49 }),
  aProduct({ id: 'fries', happyHourPrice: 1 }),
);
const on = (menuId: string, type: EOfferType, terms: OfferApplicability) => ({
  type,
  applicability: { eligibleIds: [{ menuId }], ...terms },
});
const halfPrice = on('shake', EOfferType.PERCENT, { percent: 50 });

test.each([
  ['rounds a percentage', [halfPrice], false, 1.75],
  ['rounds it down if the restaurant is configured so', [halfPrice], true, 1.74],
  [
    'takes the last discount without stacking',
    [halfPrice, on('shake', EOfferType.FIXED_AMOUNT, { price: 0.49 })],
    false,
    3,
  ],
  ['skips a product that the menu lacks', [on('pizza', EOfferType.SET_PRICE, { price: 1 })], false, undefined],
])('the happy-hour price %s', (_, discounts, cutsCents, price) => {
  const mapped = mapAutoDiscountsOnMenu(products, discounts, cutsCents);

  expect(mapped.shake?.happyHourPrice).toBe(price);
  expect(mapped.fries).toBe(products.fries);
  expect(Object.keys(mapped)).toEqual(['shake', 'fries']);
});
