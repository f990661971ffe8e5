import { screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { palette, renderThemed } from '../testing/renderThemed';
import { BagFooterSkeleton } from './BagFooterSkeleton';
import { BrazeBannerSkeleton } from './BrazeBannerSkeleton';
import { ExploreMoreCardSkeleton } from './ExploreMoreCardSkeleton';
import { ItemSkeleton } from './ItemSkeleton';
import { MainBannerSkeleton } from './MainBannerSkeleton';
import { ProductItemSecondarySkeleton } from './ProductItemSecondarySkeleton';
import { ProductItemSkeleton } from './ProductItemSkeleton';
import { PromoCarouselModuleSkeleton } from './PromoCarouselModuleSkeleton';
import { Shine } from './Shine';
import { TextSkeleton } from './TextSkeleton';

const blocks = () => screen.UNSAFE_queryAllByType(Shine).map(({ parent }) => StyleSheet.flatten(parent?.props.style));

test.each([
  ['one text row by default', <TextSkeleton key="" rowStyle={{ height: 9 }} />, [9]],
  ['no text row', <TextSkeleton key="" rowsValue={0} />, []],
  ['a tile', <ProductItemSecondarySkeleton key="" />, [105, 25, 18]],
  ['a tile with its footer', <ProductItemSecondarySkeleton key="" withFooterButtons />, [105, 25, 18, 40]],
  ['a promotion of a given height', <PromoCarouselModuleSkeleton key="" cardHeight={300} />, [8, 35, 300]],
  [
    'a promotion whose styles overrule that',
    <PromoCarouselModuleSkeleton key="" cardHeight={300} styles={{ card: { height: 200 } }} />,
    [8, 35, 200],
  ],
])('the blocks of %s', (_name, skeleton, heights) => {
  renderThemed(skeleton);
  expect(blocks().map(({ height }) => height)).toEqual(heights);
});

test("a card's text rows take the text skeleton's colour, its other blocks the theme's before the caller's", () => {
  renderThemed(<ExploreMoreCardSkeleton backgroundColor="red" />, {
    TextSkeleton: { baseProps: { placeholderBgColor: 'pink' } },
    ExploreMoreCardSkeleton: { baseProps: { backgroundColor: 'grey.5' } },
  });
  const colors = blocks().map(({ backgroundColor }) => backgroundColor);
  expect(colors).toEqual([palette.grey[5], ...Array(5).fill('pink'), palette.grey[5]]);
});

test.each([
  ['the main banner', MainBannerSkeleton, palette.grey[1]],
  ['the tile', ProductItemSecondarySkeleton, palette.common.white],
  ['the marketing banner', BrazeBannerSkeleton, 'red'],
])("a background in the caller's style for %s", (_name, Skeleton, backgroundColor) => {
  renderThemed(<Skeleton style={{ backgroundColor: 'red' }} />);
  expect(screen.root).toHaveStyle({ backgroundColor });
});

test('all skeletons share one shine, which stops with the last of them and starts again with the next', () => {
  const loop = jest.spyOn(Animated, 'loop');
  const stop = jest.spyOn(Animated.Value.prototype, 'resetAnimation');
  renderThemed(
    <>
      <ItemSkeleton />
      <ProductItemSkeleton />
    </>,
  );
  screen.rerender(
    <>
      <ItemSkeleton />
      {null}
    </>,
  );
  expect([loop.mock.calls.length, stop.mock.calls.length]).toEqual([1, 0]);

  screen.unmount();
  expect(stop).toHaveBeenCalledTimes(1);
  renderThemed(<BagFooterSkeleton />);
  expect(loop).toHaveBeenCalledTimes(2);
});
