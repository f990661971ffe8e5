/*
 * Prices the same deal under the rules of three brands at once, so that a row shows where they
 * differ. The three numbers in a row are for Mervos, ZAQ and Nobix, in that order.
 */
import { EOfferType } from '@corvane/core';
import { inEachBrand } from '../../../testing/inEachBrand';

const rules = inEachBrand<typeof import('./dealUnitPrice')>(() => require('./dealUnitPrice'));

const twoFor10 = { regularPrice: 12, offerType: EOfferType.SET_PRICE, priceDiscount: 10, buyCount: 2 };
/**
 * Mervos takes the $3 off each unit, 12 - 3 = 9. The others spread it over both units, 12 - 3 / 2
 * = 10.5.
 */
const amountOff = { ...twoFor10, offerType: EOfferType.BUY_X_GET_Y_FIXED, priceDiscount: 3 };
const tenPercent = { regularPrice: 1.25, offerType: EOfferType.PERCENT, percentDiscount: 10 };

test.each([
  ['a set price for two', twoFor10, [10, 5, 5]],
  ['the same, as the price of the deal only', { ...twoFor10, onlyDiscountPrice: true }, [5, 5, 5]],
  ['a set price without a count', { ...twoFor10, buyCount: undefined }, [10, 12, 12]],
  ['an amount off two', amountOff, [9, 10.5, 10.5]],
  ['no amount', { ...amountOff, priceDiscount: undefined }, [12, 12, 12]],
  ['percent, rounded', tenPercent, [1.13, 1.13, 1.13]],
  ['percent, cut down', { ...tenPercent, locationDiscountDown: true }, [1.12, 1.12, 1.12]],
  ['another kind of offer', { ...twoFor10, offerType: EOfferType.OFFER_CODE }, [12, 12, 12]],
])('the unit price for Mervos, ZAQ and Nobix: %s', (_, deal, prices) => {
  expect(Object.values(rules).map(({ dealUnitPrice }) => dealUnitPrice(deal))).toEqual(prices);
});
