import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { RootState } from '../store/RootState';
import { derive } from './derive';

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

test('a selector that is no longer read lets go of the menu that it read last', async () => {
  const productCount = derive([({ menu }) => menu], ({ products }) => Object.keys(products ?? {}).length);
  function readOnce() {
    const menu = { products: {} };
    productCount({ menu } as RootState);
    return new WeakRef(menu);
  }

  const oldMenu = readOnce();
  // A weak reference holds its value until the present task ends.
  await new Promise((resolve) => setImmediate(resolve));
  collectGarbage();

  expect(oldMenu.deref()).toBeUndefined();
  expect(productCount({ menu: { products: {} } } as RootState)).toBe(0);
});
