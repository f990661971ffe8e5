/*
 * Times the pricing of a 100-unit bag under a buy-X-get-Y deal that compares the prices of the two
 * units. `pricingOf` builds the menu, lines and offer once and returns a closure that converts and
 * prices the bag, so each run includes both steps.
 */
import '../../../../testing/asNobix';
import { EOfferType } from '@corvane/core';
import { aBagLine, anOffer } from '@corvane/core/testing';
import { bench } from '../../../../bench/bench';
import { aMenu, aSelection } from '../../../testing/menuBuilders';
import { calculateBagDiscountHelper } from './calculateDiscount';
import { convertToDiscountBagItems } from './discountLines';

/** `isBuy` units earn the discount for another unit, and `isGet` units can get it. */
type Unit = { price: number; isGet: boolean; isBuy: boolean };

/** For a buy-X-get-Y deal and 100 different products. */
function pricingOf(unitAt: (position: number) => Unit) {
  const units = Array.from({ length: 100 }, (_, at) => ({ menuId: `p${at}`, ...unitAt(at) }));
  const lines = units.map(({ menuId }, at) =>
    aBagLine({
      lineItemId: at * 100 + 101,
      productId: menuId,
      modifierGroups: aSelection('top', 'cheese', 'onion', 'bacon'),
    }),
  );
  const products = aMenu(Object.fromEntries(units.map(({ menuId, price }) => [menuId, price])));
  const applicability = {
    percent: 100,
    getIds: [{ menuIds: units.filter(({ isGet }) => isGet) }],
    buyIds: [{ menuIds: units.filter(({ isBuy }) => isBuy) }],
    getRestrictions: { getItemValueIsLessThanBuyItemValue: true },
  };
  const appliedDiscount = anOffer({ type: EOfferType.BUY_X_GET_Y_PERCENT, applicability });

  return () => {
    const allBagItems = convertToDiscountBagItems(lines);
    const { items } = calculateBagDiscountHelper({ appliedDiscount, allBagItems, products, subTotal: '900.00' });
    // For an unfulfilled deal, the helper returns no `items`, and the benchmark would time a
    // shorter path.
    if (!items) throw new Error('The deal was not applied');
  };
}

// The prices 1 to 17 repeat, so many units tie.
bench(
  'discount a bag of 100 units with a buy-X-get-Y deal',
  { targetMs: 20 },
  pricingOf((at) => ({ price: 1 + (at % 17), isGet: true, isBuy: true })),
);

// The 20 units at 0.5 can only buy, and the units to get cost 20 to 99, so none of those 20 costs
// more than a unit to get.
bench(
  'discount a bag of 100 units in which few purchases are expensive enough',
  { targetMs: 20 },
  pricingOf((at) =>
    at < 20 ? { price: 0.5, isGet: false, isBuy: true } : { price: at, isGet: true, isBuy: at % 2 === 0 },
  ),
);
