import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { RootState } from '../store/RootState';
import { derive } from './derive';

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

test("a selector doesn't keep the last menu in memory", async () => {
  const productCount = derive([({ menu }) => menu], ({ products }) => Object.keys(products ?? {}).length);
  function readOnce() {
    const menu = { products: {} };
    productCount({ menu } as RootState);
    return new WeakRef(menu);
  }

  const oldMenu = readOnce();
  // A `WeakRef` keeps its value alive until the present task ends.
  await new Promise((resolve) => setImmediate(resolve));
  collectGarbage();

  expect(oldMenu.deref()).toBeUndefined();
  expect(productCount({ menu: { products: {} } } as RootState)).toBe(0);
});
