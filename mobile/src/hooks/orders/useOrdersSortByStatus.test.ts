import { EOrderStatuses } from '@corvane/core';
import { renderHook } from '@testing-library/react-native';
import { BRAND_IDS } from '../../config/brandIds';
import { useOrdersSortByStatus } from './useOrdersSortByStatus';

const orders = [
  { id: 1, orderStatus: EOrderStatuses.FULFILLED },
  { id: 2, orderStatus: EOrderStatuses.READY_FOR_PICKUP },
  { id: 3 },
  { id: 4, orderStatus: EOrderStatuses.CREATED },
];

test.each([
  ['a listed brand gets the orders in progress first', BRAND_IDS.Mervos, [2, 4, 1, 3]],
  ['another brand gets them as they are', BRAND_IDS.ZAQ, [1, 2, 3, 4]],
])('%s', async (_, listed, ids) => {
  const { result } = await renderHook(() => useOrdersSortByStatus([listed], orders));
  expect(result.current.map(({ id }) => id)).toEqual(ids);
});
