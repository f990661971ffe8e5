import { BRAND_IDS } from '../../../config/brandIds';
import { afterConfirmedAddress, afterFavorite, afterLoader, afterNewStore, afterReturn } from './destinations';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

test.each`
  brand     | openedFrom        | redeemsInStore | params                               | destination
  ${Mervos} | ${'DEAL_DETAILS'} | ${true}        | ${{ isReordering: true }}            | ${'deals'}
  ${Mervos} | ${'DEAL_DETAILS'} | ${false}       | ${{}}                                | ${'back'}
  ${ZAQ}    | ${'HOME'}         | ${false}       | ${{ isReordering: true }}            | ${'bag'}
  ${ZAQ}    | ${'HOME'}         | ${false}       | ${{ shouldRefreshStoreList: false }} | ${'bag'}
  ${ZAQ}    | ${'HOME'}         | ${true}        | ${{}}                                | ${'menu'}
  ${Nobix}  | ${'HOME'}         | ${false}       | ${{ isReordering: true }}            | ${'loader'}
`(
  'a new $brand store picked from $openedFrom with $params leads to $destination',
  ({ params, destination, ...pick }) => {
    expect(afterNewStore({ ...pick, ...params })).toBe(destination);
  },
);

test.each`
  brand     | isCheckoutAboveTabs | wasDelivery | fromList      | fromFavorites
  ${Mervos} | ${true}             | ${true}     | ${'checkout'} | ${'menu'}
  ${Mervos} | ${false}            | ${false}    | ${'tabs'}     | ${'menu'}
  ${ZAQ}    | ${true}             | ${true}     | ${'tabs'}     | ${'menu'}
  ${Nobix}  | ${true}             | ${false}    | ${'back'}     | ${'back'}
  ${Nobix}  | ${false}            | ${false}    | ${'tabs'}     | ${'tabs'}
`('the same $brand store again (checkout: $isCheckoutAboveTabs, delivery: $wasDelivery)', (row) => {
  expect(afterReturn(row)).toBe(row.fromList);
  expect(afterFavorite({ ...row, isNewStore: false })).toBe(row.fromFavorites);
});

test.each`
  openedFrom    | lastVisitedScreen   | isBagEmpty | destination
  ${'CHECKOUT'} | ${'CHECKOUT'}       | ${false}   | ${'bag'}
  ${'HOME'}     | ${'HEADS_UP'}       | ${false}   | ${'bag'}
  ${'HOME'}     | ${'HEADS_UP'}       | ${true}    | ${'menu'}
  ${'HOME'}     | ${'SHARE_LOCATION'} | ${false}   | ${'menu'}
  ${'PRODUCTS'} | ${'PRODUCTS'}       | ${true}    | ${'back'}
`(
  'an address confirmed from $openedFrom after $lastVisitedScreen leads to $destination (empty bag: $isBagEmpty)',
  (row) => {
    expect(afterConfirmedAddress(row)).toBe(row.destination);
  },
);

test.each`
  openedFrom      | isReordering | hasFailed | destination
  ${'HOME'}       | ${true}      | ${true}   | ${'menu'}
  ${'HOME'}       | ${true}      | ${false}  | ${'bag'}
  ${'BAG_SCREEN'} | ${false}     | ${false}  | ${'menu'}
  ${'PRODUCTS'}   | ${false}     | ${false}  | ${'back'}
`('the loader from $openedFrom (reorder: $isReordering, failed: $hasFailed) leads to $destination', (row) => {
  expect(afterLoader(row)).toBe(row.destination);
});
