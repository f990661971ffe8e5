/*
 * Runs calculateDealAlert over a table of offers and bags, and checks whether the deal is
 * fulfilled and what the customer reads. The constants are offers and extra inputs that the rows
 * combine, and several offers spread an earlier one and replace a part of it. In each row, says
 * decides both expectations: with a text, the deal must be unfulfilled, and without one, it must
 * be fulfilled and have no message.
 */
import { EOfferType } from '@corvane/core';
import { aMenu } from '../../../testing/menuBuilders';
import { calculateDealAlert } from './dealAlert';

const ids = (...menuIds: string[]) => menuIds.map((menuId) => ({ menuId }));
const minimum = (amount: number) => ({ checkRestrictions: { minimumCheckAmount: { amount } } });

const PLAIN = { type: EOfferType.PERCENT, applicability: { eligibleIds: ids('burger'), buyCount: 1 } };
/**
 * Neither two nor three burgers reach 99, so the rows show that the count is checked before the
 * amount: two burgers get the message about the number, and three leave 99 - 20.97 = 78.03.
 */
const THREE = { ...PLAIN, ...minimum(99), applicability: { eligibleIds: ids('burger'), buyCount: 3 } };
/**
 * Names no eligible products, so only the minimum decides once the bag has an item: 10 - 6.50
 * leaves 3.50, and exactly 10.00 leaves no shortfall.
 */
const SPEND = { type: EOfferType.PERCENT, applicability: { isIncludesAll: true }, ...minimum(10) };
/**
 * PLAIN's buyCount of 1 sets one burger aside, so a second burger counts as the other purchase.
 */
const EXCLUDING = { ...PLAIN, excludeEligSpend: 'Y' };
/**
 * Two burgers make 13.98, but one is set aside: 10 - 13.98 + 6.99 leaves 3.01.
 */
const EXCLUDING_10 = { ...EXCLUDING, ...minimum(10) };
/**
 * Without a buyCount, maxRecurrence limits how many burgers are set aside: 10 - 15.98 + 13.98
 * leaves 8.00.
 */
const UP_TO_TWO = { ...EXCLUDING_10, applicability: { eligibleIds: ids('burger'), maxRecurrence: 2 } };
/**
 * With neither number, the minimum check sets no burger aside, so 10.00 is enough. The check for
 * another purchase still sets one aside, and the cola satisfies it.
 */
const NO_COUNT = { ...EXCLUDING_10, applicability: { eligibleIds: ids('burger') } };
const FREE_FRIES = {
  type: EOfferType.BUY_X_GET_Y_SET_PRICE,
  applicability: { buyIds: [{ menuIds: ids('burger') }], getIds: [{ menuIds: ids('fries') }] },
};
/**
 * Empty buyIds let any dish be the purchase, but it must cost at least as much as the free burger.
 * The cola at 2 doesn't, so the message names 6.99.
 */
const FREE_BURGER = {
  type: EOfferType.BUY_X_GET_Y_SET_PRICE,
  applicability: {
    buyIds: [],
    getIds: [{ menuIds: ids('burger') }],
    getRestrictions: { getItemValueIsLessThanBuyItemValue: true },
  },
};
/**
 * The burger is set aside at its sale price: 10 - 13 + 3 is 0. At the menu's 6.99, 3.99 would
 * still be missing.
 */
const ON_SALE = { dishPrices: { burger: 3, cola: 10 } };
/** The burger stands for a combo with fries and a cola. */
const IN_COMBO = { dishPrices: { burger: 6.99 } };
/**
 * The location is judged before the bag, so even an empty bag gets the message about the
 * restaurant.
 */
const ELSEWHERE = { isLocationApplicable: false };
/**
 * Without a discountedPrice, the comparison with the subtotal is false, so the deal is unfulfilled
 * but has no message.
 */
const CONFIRMED = { isBrandBagUIRelyOnDiscountAPI: true };

// In the combo row, fries and cola have no entry in dishPrices, so they are combo items and not
// another dish.
test.each`
  name                                | offer           | bag                       | subtotal   | more                                    | says
  ${'another restaurant'}             | ${PLAIN}        | ${''}                     | ${'0.00'}  | ${ELSEWHERE}                            | ${'This deal is not available'}
  ${'a code for another restaurant'}  | ${PLAIN}        | ${'burger'}               | ${'6.99'}  | ${{ ...ELSEWHERE, isPromoCode: true }}  | ${'This Promo code is not'}
  ${'an empty bag'}                   | ${SPEND}        | ${''}                     | ${'0.00'}  | ${{}}                                   | ${'No qualifying items'}
  ${'other products'}                 | ${PLAIN}        | ${'cola'}                 | ${'2.00'}  | ${{}}                                   | ${'No qualifying items'}
  ${'the product'}                    | ${PLAIN}        | ${'burger'}               | ${'6.99'}  | ${{}}                                   | ${undefined}
  ${'no discount from the back end'}  | ${PLAIN}        | ${'burger'}               | ${'6.99'}  | ${CONFIRMED}                            | ${'nothing yet'}
  ${'a discount from the back end'}   | ${PLAIN}        | ${'burger'}               | ${'6.99'}  | ${{ ...CONFIRMED, discountedPrice: 3 }} | ${undefined}
  ${'two of three'}                   | ${THREE}        | ${'burger burger'}        | ${'13.98'} | ${{}}                                   | ${'Insufficient number'}
  ${'three, below the minimum'}       | ${THREE}        | ${'burger burger burger'} | ${'20.97'} | ${{}}                                   | ${'Only $78.03 more'}
  ${'below the minimum'}              | ${SPEND}        | ${'cola'}                 | ${'6.50'}  | ${{}}                                   | ${'Only $3.50 more'}
  ${'exactly the minimum'}            | ${SPEND}        | ${'cola'}                 | ${'10.00'} | ${{}}                                   | ${undefined}
  ${'one own item does not count'}    | ${EXCLUDING_10} | ${'burger burger'}        | ${'13.98'} | ${{}}                                   | ${'Only $3.01 more'}
  ${'two own items do not count'}     | ${UP_TO_TWO}    | ${'burger burger cola'}   | ${'15.98'} | ${{}}                                   | ${'Only $8.00 more'}
  ${'a deal without any number'}      | ${NO_COUNT}     | ${'burger cola'}          | ${'10.00'} | ${{}}                                   | ${undefined}
  ${'the minimum, to the cent'}       | ${EXCLUDING_10} | ${'burger cola'}          | ${'16.99'} | ${{}}                                   | ${undefined}
  ${'its own item is no purchase'}    | ${EXCLUDING}    | ${'burger'}               | ${'6.99'}  | ${{}}                                   | ${'please add a qualifying item'}
  ${'but a second one is'}            | ${EXCLUDING}    | ${'burger burger'}        | ${'13.98'} | ${{}}                                   | ${undefined}
  ${'nor are the items of its combo'} | ${EXCLUDING}    | ${'burger fries cola'}    | ${'6.99'}  | ${IN_COMBO}                             | ${'please add a qualifying item'}
  ${'its own item is on sale'}        | ${EXCLUDING_10} | ${'burger cola'}          | ${'13.00'} | ${ON_SALE}                              | ${undefined}
  ${'no minimum, and a cheaper line'} | ${EXCLUDING}    | ${'burger cola'}          | ${'3.00'}  | ${{}}                                   | ${undefined}
  ${'neither side of buy-and-get'}    | ${FREE_FRIES}   | ${'cola'}                 | ${'2.00'}  | ${{}}                                   | ${'No qualifying items'}
  ${'one side of it'}                 | ${FREE_FRIES}   | ${'fries'}                | ${'2.00'}  | ${{}}                                   | ${'please add a qualifying item'}
  ${'a purchase that is too cheap'}   | ${FREE_BURGER}  | ${'burger cola'}          | ${'8.99'}  | ${{}}                                   | ${'costs at least $6.99'}
  ${'both sides'}                     | ${FREE_FRIES}   | ${'burger fries'}         | ${'8.99'}  | ${{}}                                   | ${undefined}
`('$name: $says', ({ offer, bag, subtotal, more, says }) => {
  const products = aMenu({ burger: 6.99, fries: 2, cola: 2 });
  // Without the filter, an empty bag would become a list with one blank id.
  const flatBagItems = bag.split(' ').filter(Boolean);
  // The row's extra inputs come last so that they can override isLocationApplicable.
  const alert = calculateDealAlert({ offer, flatBagItems, subtotal, products, isLocationApplicable: true, ...more });
  expect(alert.isDealFulfilled).toBe(!says);
  // An unfulfilled alert without a message is compared as 'nothing yet', so a row that expects a
  // real text fails if the message is lost.
  expect(alert.message ?? (says && 'nothing yet')).toEqual(says && expect.stringContaining(says));
});
