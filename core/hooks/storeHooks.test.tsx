import type { UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { EProductKind } from '../domain/enums/menu';
import { setMenuProducts } from '../store/actions/menu';
import { setStoreList } from '../store/actions/storeData';
import { pickStoreAction } from '../store/actions/userData';
import { aProduct, aStore, productsOf } from '../testing/builders';
import { createTestStore } from '../testing/createTestStore';
import { useSelectedStoreAddress } from './chosenStore';
import { useLoading } from './useLoading';
import { useNearestStore } from './useNearestStore';
import { useProductLevelDisplayName } from './useProductLevelDisplayName';

async function renderWithStore<Result>(useHook: () => Result, ...earlier: UnknownAction[]) {
  const { store } = createTestStore();
  for (const action of earlier) store.dispatch(action);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useHook, { wrapper });
  async function after(type: string, payload?: unknown) {
    await act(async () => void store.dispatch({ type, payload }));
    return result.current;
  }
  return { result, after };
}

describe('useLoading', () => {
  test('reports a failure once nothing runs any more, and forgets it with the next run', async () => {
    const { after } = await renderWithStore(() => useLoading(['a', 'b']), { type: 'b_REQUEST' });

    expect(await after('a_FAILURE', 'closed')).toEqual({ isLoading: true });
    const failed = await after('b_SUCCESS');
    expect(failed).toEqual({ isLoading: false, error: 'closed' });
    expect(await after('b_SUCCESS')).toBe(failed);
    expect(await after('a_REQUEST')).toEqual({ isLoading: true });
  });

  test('counts a name without an entry as the default, and the initial value only at first', async () => {
    const seen: boolean[] = [];
    const { after } = await renderWithStore(() => seen.push(useLoading(['a'], true, false).isLoading));
    await after('a_SUCCESS');
    expect(seen.filter((value, index) => value !== seen[index - 1])).toEqual([false, true, false]);
  });
});

test.each([
  ['the later of two that are equally near', { latitude: 0, longitude: 0 }, 'south'],
  ['never one without coordinates', { latitude: 0.9, longitude: 0 }, 'north'],
  ['one in the east, because degrees of longitude are shorter', { latitude: 60, longitude: 0 }, 'east'],
  ['none without a position', { latitude: null, longitude: null }, undefined],
])('the nearest store is %s', async (_title, position, storeId) => {
  const at = (id: string, latitude?: number, longitude = 0) =>
    aStore({ storeId: id, contactDetails: { latitude, longitude } });
  const storeList = [at('north', 1), at('south', -1), at('far', 61), at('east', 60, 1.5), at('unknown')];
  const { result } = await renderWithStore(() => useNearestStore(position), setStoreList({ storeList, loadedAt: '' }));
  expect(result.current?.storeId).toBe(storeId);
});

test("the chosen store's address leaves empty parts out", async () => {
  const store = aStore({ contactDetails: { addressLine1: '5 Elm St', state: '', zip: '44301' } });
  const { result } = await renderWithStore(useSelectedStoreAddress, pickStoreAction(store));
  expect(result.current).toBe('5 Elm St, 44301');
});

test.each([
  ['cola', 'Cola'],
  ['ketchup', 'Hot Ketchup'],
  ['unknown', ''],
])('the page of %s is titled "%s"', async (id, title) => {
  const menu = productsOf(
    aProduct({ id: 'cola', displayName: 'Large Cola', parentName: 'Cola' }),
    aProduct({
      id: 'ketchup',
      displayName: 'Hot Ketchup',
      parentName: 'Ketchup',
      productKind: EProductKind.CONDIMENTS,
    }),
  );
  const { result } = await renderWithStore(() => useProductLevelDisplayName(id), setMenuProducts(menu));
  expect(result.current).toBe(title);
});
