import { setMenuProducts } from '../store/actions/menu';
import { pickStoreAction, resetSelectedStore } from '../store/actions/userData';
import { aProduct, aStore, productsOf } from '../testing/builders';
import { createTestStore } from '../testing/createTestStore';
import { coreSelect } from './coreSelect';

const { user, product } = coreSelect;

test("in a running store, a selector's result changes only with the slices that it reads", () => {
  const { dispatch, getState } = createTestStore();
  const price = product.basePriceAndCalories('burger');

  dispatch(pickStoreAction(aStore({ storeId: '7' })));
  expect([user.storeId(getState()), user.isStoreAvailable(getState())]).toEqual(['7', true]);
  dispatch(setMenuProducts(productsOf(aProduct({ defaultPrice: 5 }))));
  const first = price(getState());
  expect(first.price).toBe(5);

  dispatch(resetSelectedStore());
  expect(user.storeId(getState())).toBe('');
  expect(price(getState())).toBe(first);

  dispatch(setMenuProducts(productsOf(aProduct({ defaultPrice: 6 }))));
  expect(price(getState()).price).toBe(6);
});
