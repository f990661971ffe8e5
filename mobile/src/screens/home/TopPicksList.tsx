import { filterCategoryProducts, type TopPicks } from '@corvane/core';
import { Carousel, HeaderTwo, ProductItemSecondarySkeleton, ProductItemSkeleton } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { logTopPickEvent } from '../../analytics/events/menu';
import { OPTIMIZELY_EVENTS } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { ProductItemContainer } from '../../components/productTile/ProductItemContainer';
import { carouselCard } from '../../components/productTile/tileStyles';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { isAtQuantityLimit } from '../../hooks/bag/quantityLimits';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { homeHeadingFont } from '../../theme/homeHeadingFont';
import { theme } from '../../theme/navigationTheme';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { size, upper } from '../../theme/textStyle';
import { openMenu } from '../../utils/navigation/openTab';
import { canBeMade } from '../../utils/product/availability';
import { type TopPick, useShowViewMenuInHome, useTopPicks } from './homeExperiments';
import { CaptionRow } from './SectionCaption';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;
const { picksAccent, picksHeader } = theme.light.colors;

const PLACEHOLDERS: TopPick[] = [{ id: '1' }, { id: '2' }, { id: '3' }];

/** Leaves out products of which the bag already holds the maximum. */
function useShownPicks(topPicks?: TopPicks): TopPick[] {
  const { topPicksProductsList } = useTopPicks({ topPicksProducts: topPicks?.products });
  const menuProducts = useAppSelector(select.menu.products);
  const availableCategories = useTimeDependentSelector(select.menu.servedCategories);
  const belowLimit = useAppSelector(
    (state) => topPicksProductsList.filter(({ id }) => !isAtQuantityLimit(state, id)),
    shallowEqual,
  );

  const categoryProducts = belowLimit.filter(({ id }) => canBeMade(id, menuProducts));
  return filterCategoryProducts({ categoryProducts, menuProducts, availableCategories });
}

type Props = { topPicks?: TopPicks; isLoading: boolean };

export function TopPicksList({ topPicks, isLoading }: Props) {
  const picks = useShownPicks(topPicks);
  if (picks.length === 0 && !isLoading) return null;

  return (
    <View style={styles.block}>
      <View style={styles.band} />
      <Caption groupName={topPicks?.categoryName} />
      <Carousel
        data={picks.length > 0 ? picks : PLACEHOLDERS}
        isLoading={isLoading}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) =>
          isLoading ? <Placeholder /> : <TopPickTile pick={item} position={index + 1} />
        }
        contentContainerStyle={styles.tiles}
      />
    </View>
  );
}

function Caption({ groupName }: { groupName?: string }) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { showViewMenu, highlightViewFullMenu } = useShowViewMenuInHome().highlightViewFullMenuInTopPicks;
  const title = isLoggedIn ? t('menu.personalizedTopPicksHeader.bottom') : groupName;

  return (
    <CaptionRow>
      {title ? (
        <HeaderTwo role="heading" testID="personalized greeting line two - categoryNameHeader" style={styles.title}>
          {title}
        </HeaderTwo>
      ) : null}
      {showViewMenu ? (
        <UnderlinedButton
          testID="view full menu"
          text={t('common.viewFullMenu')}
          onPress={openMenu}
          style={styles.link}
          textStyle={[styles.linkText, highlightViewFullMenu && styles.highlighted]}
        />
      ) : null}
    </CaptionRow>
  );
}

const Placeholder = () =>
  isBrandIn(Nobix) ? (
    <ProductItemSecondarySkeleton withFooterButtons style={[carouselCard, styles.tile]} />
  ) : (
    <ProductItemSkeleton style={styles.tile} />
  );

function TopPickTile({ pick, position }: { pick: TopPick; position: number }) {
  const { id, displayName, image, showProductBadge } = pick;
  const { handleEventTrack } = useOptimizely();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const tags = { item_name: displayName };

  function logAddition() {
    handleEventTrack(OPTIMIZELY_EVENTS.TOP_PICKS_PRODUCT_ADD_TO_BAG_CLICK, tags);
    logTopPickEvent(displayName, 'add', isLoggedIn);
  }

  return (
    <ProductItemContainer
      inCarousel
      id={id}
      listName={ERouteNames.TOP_PICKS}
      from={ERouteNames.TOP_PICKS}
      itemPosition={position}
      showProductBadge={showProductBadge}
      topPicksProductName={displayName}
      topPicksProductImage={image}
      cardStyle={styles.tile}
      fireAddToBagAnalyticsEvent={logAddition}
      fireModifyBagAnalyticsEvent={() => logTopPickEvent(displayName, 'modify', isLoggedIn)}
      optimizelyViewItemEvent={() => handleEventTrack(OPTIMIZELY_EVENTS.TOP_PICKS_CARD_CLICK, tags)}
      optimizelyModifyBagEvent={() => handleEventTrack(OPTIMIZELY_EVENTS.TOP_PICKS_PRODUCT_MODIFY_CLICK, tags)}
    />
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: byBrand({ [Nobix]: 0 }, 16) },
  band: { position: 'absolute', top: 0, width: '100%', height: 234, backgroundColor: picksAccent },
  title: { flexShrink: 1, fontSize: 28, color: picksHeader, ...homeHeadingFont, ...(!isBrandIn(Nobix) && upper) },
  link: { height: 40, marginLeft: 'auto' },
  linkText: { color: picksHeader },
  highlighted: byBrand<TextStyle>({ [Mervos]: size(15, 15), [ZAQ]: size(18, 18) }, {}),
  tiles: { paddingTop: 12, paddingBottom: 32 },
  tile: { flexGrow: 1, marginRight: 16 },
});
