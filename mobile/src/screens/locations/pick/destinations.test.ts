import { BRAND_IDS } from '../../../config/brandIds';
import { getDestinationAfterChoice, getDestinationAfterFavorite, getReturnDestination } from './destinations';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

test.each`
  openedFrom              | isOpenerEmpty | redeemsInStore | params                               | destination
  ${'DEAL_DETAILS'}       | ${false}      | ${true}        | ${{ isReordering: true }}            | ${'deals'}
  ${'DEAL_DETAILS'}       | ${false}      | ${false}       | ${{}}                                | ${'back'}
  ${'HOME'}               | ${false}      | ${true}        | ${{ isReordering: true }}            | ${'bag'}
  ${'BAG_SCREEN'}         | ${false}      | ${false}       | ${{ shouldRefreshStoreList: false }} | ${'bag'}
  ${'BAG_SCREEN'}         | ${false}      | ${false}       | ${{}}                                | ${'back'}
  ${'BAG_SCREEN'}         | ${true}       | ${false}       | ${{}}                                | ${'menu'}
  ${'HOME'}               | ${false}      | ${true}        | ${{}}                                | ${'menu'}
  ${'FAVORITE_LOCATIONS'} | ${false}      | ${false}       | ${{}}                                | ${'menu'}
`(
  'a choice from $openedFrom (empty: $isOpenerEmpty) with $params leads to $destination',
  ({ params, destination, ...choice }) => {
    expect(getDestinationAfterChoice({ ...choice, ...params })).toBe(destination);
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
  expect(getReturnDestination(row)).toBe(row.fromList);
  expect(getDestinationAfterFavorite({ ...row, isNewStore: false })).toBe(row.fromFavorites);
});
