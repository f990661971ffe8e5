import { Carousel, ProductItemSkeleton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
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

function RecommendedTile({ id, name, position }: { id: string; name?: string; position: number }) {
  const { correlationId, recommendationId } = useAppSelector(select.suggestedSell.recommendation);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { handleEventTrack } = useOptimizely();
  const record = {
    item_index: position,
    item_name: name,
    correlation_id: correlationId ?? '',
    is_logged_in: isLoggedIn,
  };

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
      fireAddToBagAnalyticsEvent={() => reportPress(logCrossSellAdd)}
      fireModifyBagAnalyticsEvent={() => reportPress(logCrossSellModify)}
      fireViewItemAnalyticsEvent={() => logCrossSellImpression(record)}
    />
  );
}

/** Products that go with the bag's. They are asked for even while the experiment hides them. */
export function RecommendedBagItems() {
  const { isLoading } = useRequestRecommendedItems();
  const isShown = useSuggestedSell();
  const products = useAppSelector(select.suggestedSell.recommendedProducts);
  const caption = t('bag.suggestedSell');
  if (!isShown) return null;

  return (
    <View>
      <Carousel
        data={products}
        isLoading={isLoading}
        keyExtractor={({ id }) => id}
        renderCaption={() => <BagSectionHeader title={caption} testID={`${caption} - categoryNameHeader`} />}
        renderItem={({ item, index }) =>
          isLoading ? (
            <View style={styles.skeleton}>
              <ProductItemSkeleton />
            </View>
          ) : (
            <RecommendedTile id={item.id} name={item.displayName} position={index + 1} />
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
  skeleton: { width: 165 },
});
