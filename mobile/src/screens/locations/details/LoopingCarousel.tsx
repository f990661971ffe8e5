/*
 * Shows items as full-width pages that loop without an end. Copies of the outer items stand before
 * and after the originals, and the scroll view starts on the first original. One animated `offset`
 * follows the scroll position and drives the shift and scale of each page, while the `loop`
 * listener reads the same scroll events and jumps from a copy to its original. Copies are hidden
 * from assistive technology and wrapped in `Inert`.
 */
import { isBrowser } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { Inert } from '../../../components/screen/Inert';

type LoopingCarouselProps<Item> = { items: readonly Item[]; height: number; renderItem: (item: Item) => ReactNode };

const NEIGHBOUR_SCALE = 0.95;
/** Moves the neighbouring pages towards the middle, so that they are partly visible. */
const NEIGHBOUR_SHIFT = 40;

export function LoopingCarousel<Item>({ items, height, renderItem }: LoopingCarouselProps<Item>) {
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));

  // Copies at both ends let the carousel loop. Each end needs two, because an item's neighbours are partly visible.
  const copiesPerEnd = items.length > 1 ? 2 : 0;
  // For items A, B, C the pages are B C A B C A B, with the originals at pages 2 to 4. A single
  // item gets no copies, so nothing loops.
  const pages = [...items.slice(items.length - copiesPerEnd), ...items, ...items.slice(0, copiesPerEnd)];
  const isCopy = (page: number) => page < copiesPerEnd || page >= copiesPerEnd + items.length;
  const jumpTo = (page: number) => scrollView.current?.scrollTo({ x: page * width, animated: false });

  const loop = useEventCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.x / width;
    if (copiesPerEnd === 0) return;
    // Jump from a copy to its original, which looks the same. Allow a small difference, because offsets can be rounded.
    if (page < copiesPerEnd - 0.998) jumpTo(copiesPerEnd + items.length - 1);
    // With three items, reaching page 5 (a copy of A) jumps to page 2, and reaching page 1 (a copy
    // of C) jumps to page 4.
    if (page > copiesPerEnd + items.length - 0.002) jumpTo(copiesPerEnd);
  });

  function transformOf(page: number) {
    // The three stops are the scroll offsets at which the previous page, this page and the next
    // page are centred. One page before its turn, a page sits 40 points further left at 95% size.
    const inputRange = [page - 1, page, page + 1].map((near) => near * width);
    const along = (outputRange: number[]) => offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return [
      { translateX: along([-NEIGHBOUR_SHIFT, 0, NEIGHBOUR_SHIFT]) },
      { scale: along([NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE]) },
    ];
  }

  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={{ height }}
      onContentSizeChange={() => jumpTo(copiesPerEnd)}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: !isBrowser,
        listener: loop,
      })}
    >
      {pages.map((item, page) => (
        <View key={page} aria-hidden={isCopy(page)} style={{ width }}>
          <Inert when={isCopy(page)}>
            <Animated.View style={{ transform: transformOf(page) }}>{renderItem(item)}</Animated.View>
          </Inert>
        </View>
      ))}
    </Animated.ScrollView>
  );
}
