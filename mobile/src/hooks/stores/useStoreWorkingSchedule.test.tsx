import '../../../../testing/asNobix';
import { setStoreList } from '@corvane/core';
import { createTestStore } from '@corvane/core/testing';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { aStoreOpen, fromChicagoTime, WED } from '../../../testing/storeHours';
import { useStoreWorkingSchedule } from './useStoreWorkingSchedule';

test("the status line of a listed store changes with its record, by the brand's rule", async () => {
  const { store } = createTestStore();
  const list = (isOffline: boolean) =>
    store.dispatch(
      setStoreList({
        storeList: [aStoreOpen('00:00-00:00', { additionalFeatures: { isOffline } })],
        loadedAt: new Date().toISOString(),
      }),
    );
  list(false);
  const { result } = await renderHook(() => useStoreWorkingSchedule({ storeId: '1' }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.storeStatus).toBe('Open 24H');

  await act(() => void list(true));
  expect(result.current).toMatchObject({ storeStatus: 'Store hours temporarily unavailable', isOrderAvailable: false });
});

test('the status line follows the clock', async () => {
  jest.useFakeTimers({ now: new Date(fromChicagoTime(`${WED} 21:58`)) });
  const { store } = createTestStore();
  const record = aStoreOpen('10:00-22:00');
  const { result } = await renderHook(() => useStoreWorkingSchedule({ store: record }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.storeStatus).toMatch(/^Closing Soon/);

  await act(() => void jest.advanceTimersByTime(180_000));
  expect(result.current.storeStatus).toMatch(/^Closed/);
  jest.useRealTimers();
});
