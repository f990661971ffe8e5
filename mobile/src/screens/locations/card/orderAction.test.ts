/*
 * Checks which button or message a store card gets, with one table row for each combination. The
 * rows cross the brand with both kinds of availability and the offers, because each brand weighs
 * these differently.
 */
import { BRAND_IDS } from '../../../config/brandIds';
import { orderActionOf } from './orderAction';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
const online = [{ isRedeemableOnline: true }];
/**
 * A list that has only such offers isn't empty, so it never leads to "noDeals", but it doesn't
 * make ZAQ's button primary either.
 */
const inStoreOnly = [{ isRedeemableOnline: false }];

// At ZAQ, offers take the place of `orderAheadAvailable`: `online` gives a primary button although
// that flag is false. An empty list gives "noDeals" at Mervos, but "View deals" at ZAQ. Nobix
// returns its primary text before it looks at offers.
test.each`
  brand     | orderAheadAvailable | isOrderAvailable | offers         | kind           | text
  ${Mervos} | ${true}             | ${true}          | ${undefined}   | ${'primary'}   | ${'storesList.pickup'}
  ${Mervos} | ${true}             | ${false}         | ${undefined}   | ${'secondary'} | ${'storesList.viewMenu'}
  ${Mervos} | ${false}            | ${true}          | ${undefined}   | ${'secondary'} | ${'storesList.viewMenu'}
  ${Mervos} | ${true}             | ${true}          | ${inStoreOnly} | ${'primary'}   | ${'deals.selectLocation.viewDeals'}
  ${Mervos} | ${false}            | ${true}          | ${online}      | ${'secondary'} | ${'deals.selectLocation.viewDeals'}
  ${Mervos} | ${true}             | ${true}          | ${[]}          | ${'noDeals'}   | ${'deals.selectLocation.noDeals'}
  ${ZAQ}    | ${false}            | ${true}          | ${online}      | ${'primary'}   | ${'storesList.pickupOrder'}
  ${ZAQ}    | ${true}             | ${false}         | ${online}      | ${'secondary'} | ${'deals.selectLocation.viewDeals'}
  ${ZAQ}    | ${true}             | ${true}          | ${inStoreOnly} | ${'secondary'} | ${'deals.selectLocation.viewDeals'}
  ${ZAQ}    | ${true}             | ${true}          | ${[]}          | ${'secondary'} | ${'deals.selectLocation.viewDeals'}
  ${Nobix}  | ${false}            | ${true}          | ${[]}          | ${'primary'}   | ${'storesList.orderNow'}
  ${Nobix}  | ${true}             | ${false}         | ${undefined}   | ${'secondary'} | ${'storesList.viewMenu'}
`(
  '$brand with orders ahead $orderAheadAvailable, now $isOrderAvailable, and offers $offers shows $kind',
  ({ kind, text, ...card }) => {
    // `isFavoriteCard` isn't set in the table, so the menu text is the one for the list.
    expect(orderActionOf(card)).toEqual({ kind, text });
  },
);
