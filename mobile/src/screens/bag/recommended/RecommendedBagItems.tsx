/*
 * Shows recommended products in the bag as a carousel of tiles that can be added on the spot. The
 * row asks for recommendations through its request hook, reads the products from the store and
 * lets `arrange` merge them with the ones that the customer has just added. An add travels from
 * the tile through `onAdd` to `keep`, which notes the scroll position and then pins the product to
 * its place. The pins are local state and last until the screen loses focus.
 */
import { isEmptyRecord, type MenuProduct, type MenuProducts } from '@corvane/core';
import { Carousel, ProductItemSkeleton, useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { logCrossSellAdd, logCrossSellImpression, logCrossSellModify } from '../../../analytics/events/bag';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { ProductItemContainer } from '../../../components/productTile/ProductItemContainer';
import { useSuggestedSell } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { BagSectionHeader } from '../BagSectionHeader';
import { useRequestRecommendedItems } from './useRequestRecommendedItems';
import { useScrollAnchor } from './useScrollAnchor';

type Extra = Pick<MenuProduct, 'id' | 'displayName'>;
/** Keyed by position. Added products keep their positions when new recommendations load. */
type KeptIds = Readonly<Record<number, string>>;

/**
 * One shared object, so resetting the state when nothing is pinned hands React the same reference
 * and changes nothing.
 */
const NONE: KeptIds = {};

function arrange(recommended: readonly Extra[], kept: KeptIds, menu: MenuProducts): (Extra | undefined)[] {
  // A pinned product may be recommended again. Without this filter it would show twice, and two
  // tiles would have the same key.
  const others = recommended.filter(({ id }) => !Object.values(kept).includes(id));
  // The list must reach the last pinned place even if fewer recommendations arrive: two
  // recommendations and a pin at index 3 give a length of 4.
  const length = Math.max(recommended.length, ...Object.keys(kept).map((place) => Number(place) + 1));
  // Recommended a, b, c with x pinned at index 1 become a, x, b, and c drops out. A pinned id that
  // the menu lacks gives its place to the next recommendation. Places left over when those run out
  // are `undefined`. `shift` empties the filtered copy, not the store's list.
  return Array.from({ length }, (_, place) => menu[kept[place] ?? ''] ?? others.shift());
}

type TileProps = { extra: Extra; position: number; onAdd: () => void };

function RecommendedTile({ extra: { id, displayName: name }, position, onAdd }: TileProps) {
  const { correlationId, recommendationId } = useAppSelector(select.suggestedSell.recommendation);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { handleEventTrack } = useOptimizely();
  const record = {
    item_index: position,
    item_name: name,
    correlation_id: correlationId ?? '',
    is_logged_in: isLoggedIn,
  };

  // Adding and modifying count as the same experiment click and differ just in the bag event that
  // is logged.
  function reportPress(log: typeof logCrossSellAdd) {
    handleEventTrack(OPTIMIZELY_EVENTS.SUGGESTED_SELL_CLICK, { item_name: name });
    log(record);
  }

  return (
    <ProductItemContainer
      inCarousel
      id={id}
      recommendationId={recommendationId}
      listName={ERouteNames.SUGGESTED_SELL}
      from={ERouteNames.SUGGESTED_SELL}
      cardStyle={styles.tile}
      fireAddToBagAnalyticsEvent={() => {
        onAdd();
        reportPress(logCrossSellAdd);
      }}
      fireModifyBagAnalyticsEvent={() => reportPress(logCrossSellModify)}
      fireViewItemAnalyticsEvent={() => logCrossSellImpression(record)}
    />
  );
}

/** An experiment can hide this row. */
export function RecommendedBagItems({ page }: { page: RefObject<ScrollView | null> }) {
  const { isLoading } = useRequestRecommendedItems();
  const isShown = useSuggestedSell();
  const products = useAppSelector(select.suggestedSell.recommendedProducts);
  const menu = useAppSelector(select.menu.products);
  const caption = t('bag.suggestedSell');
  const { part, rememberPosition } = useScrollAnchor(page);

  // New recommendations must not replace an added product, because the customer may press its button again.
  const [kept, setKept] = useState(NONE);
  // Does nothing on focus; the returned cleanup drops the pins on blur. The callback needs a
  // stable identity, because `useFocusEffect` also cleans up when its callback changes, which
  // would lose the pins on a render.
  useFocusEffect(useEventCallback(() => () => setKept(NONE)));
  function keep(place: number, id: string) {
    // Must measure before the state changes, because the anchor compares this position with the
    // one after the next layout.
    rememberPosition();
    // Builds on the latest state, so two quick adds both stay pinned.
    setKept((before) => ({ ...before, [place]: id }));
  }

  // Has to stay below the hooks, since React needs the same hooks in every render.
  if (!isShown) return null;

  // While loading, pinned places keep their tiles and the others show skeletons. Afterwards, a
  // place without a product stays as an empty box. Positions are reported from 1, although the
  // carousel counts from 0.
  return (
    <View ref={part}>
      <Carousel
        data={arrange(products, kept, menu)}
        isLoading={isLoading}
        keyExtractor={(extra, place) => extra?.id ?? `${place}`}
        renderCaption={() => <BagSectionHeader title={caption} testID={`${caption} - categoryNameHeader`} />}
        renderItem={({ item, index }) =>
          item && (!isLoading || kept[index]) ? (
            <RecommendedTile extra={item} position={index + 1} onAdd={() => keep(index, item.id)} />
          ) : (
            <View style={styles.place}>
              <View style={!isEmptyRecord(kept) && styles.asHighAsTiles}>
                {isLoading ? <ProductItemSkeleton /> : null}
              </View>
            </View>
          )
        }
        contentContainerStyle={styles.tiles}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: 10, paddingVertical: 14, paddingRight: 20 },
  tile: { flexGrow: 1 },
  place: { width: 165 },
  // Beside product tiles, position the skeletons absolutely, because the taller skeletons would stretch the tiles.
  asHighAsTiles: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
