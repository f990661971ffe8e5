import '../../../../testing/asZAQ';
import { EBogoTypes, type MenuProduct } from '@corvane/core';
import { aMenu } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useBagItemSize } from '../bag/useBagItemSize';
import { useProductSize, useRelatedProducts } from './productSizes';
import { useBogoLabel } from './useBogoLabel';

const sizeGroups = {
  six: { name: '6', sequence: 1 },
  large: { name: 'Large', sequence: 9999 },
  hidden: { name: 'Default', sequence: 10_000 },
  none: { name: 'NONE', sequence: 2 },
};

function withWings<Result>(wings: Partial<MenuProduct>, useHook: () => Result): Result {
  const products = aMenu({ wings, few: { size: 'six' }, many: { size: 'hidden' } });
  const { result, unmount } = renderHookWithMenu({ products, sizeGroups }, useHook);
  unmount();
  return result.current;
}

test.each([
  ['the last size that is shown', { size: 'large' }, 'Large', 'Large'],
  ['a size that is never shown', { size: 'hidden' }, '', ''],
  ['a combo', { size: 'large', hasChildItems: true }, '', 'Large'],
])('the name of %s', (_, wings, usually, onTiles) => {
  expect(withWings(wings, () => [useProductSize('wings'), useProductSize('wings', true)])).toEqual([usually, onTiles]);
});

test('a product is listed with its other sizes, the smallest first; without other sizes, the list is empty', () => {
  const sizes = withWings({ size: 'large', relatedProducts: ['many', 'few'] }, () => useRelatedProducts('wings'));
  expect(sizes.map(({ id }) => id)).toEqual(['few', 'wings', 'many']);
  expect(withWings({ size: 'large' }, () => useRelatedProducts('wings'))).toEqual([]);
});

test.each([
  [EBogoTypes.BOGO, 'six', { total: '(12 Total)', plp: 'BOGO', pdp: '+6 free' }],
  [EBogoTypes.BOGO50, 'six', { total: '(12 Total)', plp: 'BOGO 50% OFF', pdp: '+6\n @50% off' }],
  [EBogoTypes.BOG6, 'large', { total: '', plp: 'BOGO 6 FREE', pdp: '+6 free' }],
  [undefined, 'six', { total: '', plp: '', pdp: '' }],
])('the button labels of %s in size %s', (bogoType, size, labels) => {
  expect(withWings({ bogoType, size }, () => useBogoLabel({ productId: 'wings', isButtonLabel: true }))).toEqual(
    labels,
  );
});

test.each([
  ['with free pieces', { size: 'six', bogoType: EBogoTypes.BOGO, relatedProducts: ['few'] }, '6 +6 free', true],
  ['in one size only', { size: 'large' }, 'Large', false],
  ['whose size is called none', { size: 'none', relatedProducts: ['few'] }, 'NONE', false],
])('the size on the bag line of a product %s', (_, wings, productSizeBogoAware, shouldShowProductSize) => {
  expect(withWings(wings, () => useBagItemSize('wings'))).toEqual({ productSizeBogoAware, shouldShowProductSize });
});
