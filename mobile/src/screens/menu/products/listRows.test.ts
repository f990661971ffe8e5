import type { MenuProducts } from '@corvane/core';
import { createTileProductResolver, groupIntoRows } from './listRows';

const section = (...ids: string[]) => ({ title: 'Sides', data: ids.map((id) => ({ id })) });

test('tiles are grouped in rows of two, and their positions continue across the sections', () => {
  const sections = groupIntoRows([section(), section('a', 'b', 'c'), section('d')], (id) => id);

  expect(sections.map(({ data }) => data.map((row) => row.map(({ position }) => position)))).toEqual([
    [],
    [[1, 2], [3]],
    [[4]],
  ]);
});

const products: MenuProducts = {
  small: { id: 'small', size: 's', isAvailable: false, relatedProducts: ['large'] },
  large: { id: 'large', size: 'l', isAvailable: true, relatedProducts: ['small'] },
  salad: { id: 'salad', isAvailable: true },
};

test.each`
  when                                      | listed                | wanted                | entry      | shown
  ${'it is sold out'}                       | ${['small']}          | ${{}}                 | ${'small'} | ${'large'}
  ${'its other size is listed too'}         | ${['small', 'large']} | ${{}}                 | ${'small'} | ${'small'}
  ${'an experiment wants a sold-out size'}  | ${['large']}          | ${{ large: 'small' }} | ${'large'} | ${'large'}
  ${'an experiment wants a different dish'} | ${['large']}          | ${{ large: 'salad' }} | ${'large'} | ${'large'}
`('the tile of $entry shows $shown if $when', ({ listed, wanted, entry, shown }) => {
  expect(createTileProductResolver([section(...listed)], products, {}, wanted)(entry)).toBe(shown);
});
