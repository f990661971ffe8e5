import type { MenuProduct } from '@corvane/core';
import { inEachBrand } from '../../../../testing/inEachBrand';
import { aGroup, aMenu, aModifier, FIXED, SOLD_OUT } from '../../../../testing/menuBuilders';

const brands = inEachBrand<typeof import('./getNextAvailableProductId')>(() => require('./getNextAvailableProductId'));

const needing = (item: ReturnType<typeof aModifier>) => ({ modifiers: [aGroup('recipe', [item], { minQuantity: 1 })] });
const ingredients = aMenu({ out: SOLD_OUT, lacking: needing(aModifier('out', FIXED)) });

test.each<[keyof typeof brands, string, Partial<MenuProduct>, Partial<MenuProduct>, string]>([
  ['Mervos', 'is available', {}, {}, 'medium'],
  ['Mervos', 'is sold out', SOLD_OUT, {}, 'large'],
  ['Mervos', 'and the larger one are sold out', SOLD_OUT, SOLD_OUT, 'small'],
  ['Mervos', 'says nothing of its availability', { isAvailable: undefined }, {}, 'medium'],
  ['ZAQ', 'has no choice left', needing(aModifier('out')), {}, 'large'],
  ['ZAQ', 'and the larger one have no choice left', needing(aModifier('out')), needing(aModifier('out')), 'small'],
  [
    'Nobix',
    'is a combo whose entrée lacks an ingredient',
    { hasChildItems: true, childProducts: [{ isEntree: true, products: [{ id: 'lacking' }] }] },
    {},
    'large',
  ],
])('the size on a tile of %s if the medium one %s', (brand, _, medium, large, shown) => {
  const sizes = aMenu({
    tiny: { size: 'XS' },
    small: { size: 'S' },
    medium: { ...medium, id: 'medium', size: 'M', relatedProducts: ['large', 'gone', 'small', 'tiny'] },
    large: { ...large, size: 'L' },
  });
  const sizeGroups = Object.fromEntries(['XS', 'S', 'M', 'L'].map((name, sequence) => [name, { name, sequence }]));
  expect(brands[brand].getNextAvailableProductId('medium', { ...ingredients, ...sizes }, sizeGroups)).toBe(shown);
});
