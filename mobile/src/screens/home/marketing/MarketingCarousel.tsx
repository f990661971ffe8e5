/*
 * Shows a row of marketing tiles under a caption and logs what customers see and press. The parent
 * passes the tiles, the content and the design, which are kept apart: the content decides about
 * the band and the target of the details link, and the design decides about the look and the
 * button's event. Tiles for another audience are filtered out before anything is drawn or counted.
 * The same placement name goes to the impression and click events, so they can be matched.
 */
import { NO_ITEMS } from '@corvane/core';
import { CardNameContext, Carousel } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { logBannerCTAEvent } from '../../../analytics/events/banners';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { BANNER_TYPE } from '../../../analytics/vocabulary/parameterValues';
import { EntryBoundary } from '../../../components/errors/EntryBoundary';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_WHATS_NEW_BACKGROUND } from '../../../config/features/home';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { theme } from '../../../theme/navigationTheme';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { ExploreMoreCard, ExploreMorePlaceholder } from './ExploreMoreCard';
import { MarketingCaption } from './MarketingCaption';
import { normalizedText } from './tileTexts';
import { useBannerScrollImpressions } from './useBannerScrollImpressions';
import { useIsContentCard, useTileAction } from './useTileAction';
import { WhatsNewCard, WhatsNewPlaceholder } from './WhatsNewCard';

type Kind = 'whatsNew' | 'exploreMore';

/**
 * Holds what differs by design. Both entries need the same keys, because the carousel and `Tile`
 * read them without knowing which design they have.
 */
const DESIGNS = {
  whatsNew: {
    Card: WhatsNewCard,
    Placeholder: WhatsNewPlaceholder,
    testID: 'Whats New',
    paddingLeft: 15,
    routeName: ERouteNames.WHATS_NEW_CARD,
    buttonBannerType: BANNER_TYPE.SECONDARY,
    placementOf: (title?: string) => title || t('menu.banner.whatsNew'),
  },
  exploreMore: {
    Card: ExploreMoreCard,
    Placeholder: ExploreMorePlaceholder,
    testID: 'Explore More',
    paddingLeft: 20,
    routeName: ERouteNames.EXPLORE_MORE_CARD,
    buttonBannerType: BANNER_TYPE.HERO,
    // A title of spaces only counts as missing here, while the "What's new" entry replaces just an
    // empty or absent title.
    placementOf: (title?: string) => (title?.trim() ? title : t('exploreMore.navTitle')),
  },
};

/**
 * Shown while loading. The ids serve only as list keys.
 */
const arrayOfSkeletons: MarketingTile[] = [{ id: '1' }, { id: '2' }];

/** `handleScrolledIntoView` logs that the customer has seen the first tile. */
export type MarketingCarouselHandle = { handleScrolledIntoView: () => void };

type Props = {
  /** Decides, for example, which page the "View details" links open. */
  content: Kind;
  /** Usually matches `content`, but an experiment can swap the designs. */
  design: Kind;
  title?: string;
  cards?: readonly MarketingTile[];
  loading: boolean;
  /**
   * Lets the parent report that the carousel has scrolled into view, which this component cannot
   * notice by itself.
   */
  ref?: Ref<MarketingCarouselHandle>;
};

export function MarketingCarousel({ content, design, title, cards, loading, ref }: Props) {
  const { Placeholder, testID, paddingLeft, placementOf } = DESIGNS[design];
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const placement = placementOf(title);
  // Depends on the content, so swapped designs do not move the band to the other carousel.
  const hasBand = content === 'whatsNew' && isLoggedIn && isBrandIn(BRANDS_WITH_WHATS_NEW_BACKGROUND);
  // While loading, the list is empty even if old cards are there, so no impressions are counted
  // for tiles that the skeletons hide.
  const tiles = loading ? NO_ITEMS : (cards ?? NO_ITEMS).filter((tile) => isMeantFor(isLoggedIn, tile));

  const { handleScroll, handleScrolledIntoView } = useBannerScrollImpressions(tiles, isLoggedIn, placement);
  // Without a dependency list, the handle is renewed after each render, so the parent reaches the
  // function that knows the current tiles. Both hooks must stay above the return below.
  useImperativeHandle(ref, () => ({ handleScrolledIntoView }));
  // Hides the caption too if no tile is left after filtering. While loading, the section stays and
  // shows skeletons.
  if (!loading && tiles.length === 0) return null;

  return (
    <View testID={testID} style={hasBand && styles.onBand}>
      {hasBand ? <View style={styles.band} /> : null}
      <MarketingCaption title={title} hasWhatsNewDesign={design === 'whatsNew'} isOnBand={hasBand} />
      <Carousel
        data={loading ? arrayOfSkeletons : tiles}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <EntryBoundary place="content card">
            {loading ? <Placeholder /> : <Tile tile={item} content={content} design={design} placement={placement} />}
          </EntryBoundary>
        )}
        onScroll={handleScroll}
        contentContainerStyle={[styles.cards, { paddingLeft }]}
      />
    </View>
  );
}

/**
 * An empty string means everyone, `true` only logged-in customers and `false` only guests. A tile
 * without the field matches neither case and is not shown.
 */
const isMeantFor = (isLoggedIn: boolean, { showOnlyForAuthenticatedUsers: audience }: MarketingTile) =>
  audience === '' || audience === isLoggedIn;

type TileProps = Pick<Props, 'content' | 'design'> & { tile: MarketingTile; placement: string };

/**
 * A component of its own, because the hooks below need the data of a single tile and cannot be
 * called inside `renderItem`.
 */
function Tile({ tile, content, design, placement }: TileProps) {
  const { Card, routeName, buttonBannerType } = DESIGNS[design];
  const navigation = useNavigation();
  const isContentCard = useIsContentCard(tile);
  const runAction = useTileAction(tile, routeName);

  const opensTerms = content === 'whatsNew';
  // Legal text gives a link for both kinds of content. Other details count only if content and
  // design are both "Explore More": a "What's new" tile with details but no legal text gets no
  // link, since its page would have no terms to show.
  const hasLink = !!tile.legalText || (!opensTerms && design === 'exploreMore' && !!tile.descriptionDetails);

  // The banner type follows the content here, but follows the design in `pressButton`. With
  // swapped designs, the two events of one tile therefore carry different types.
  function openDetails() {
    const bannerType = opensTerms ? BANNER_TYPE.SECONDARY : BANNER_TYPE.HERO;
    logBannerCTAEvent(tile.title, bannerType, t('exploreMore.viewDetails'), placement);
    if (opensTerms) {
      const legalMessage = normalizedText(tile.legalText);
      navigation.navigate('LEGAL_MESSAGE', { legalTitle: t('home.termsAndConditions'), legalMessage });
    } else {
      // Content cards are passed along whole, and for other tiles the page gets only the id.
      navigation.navigate('OFFER_DETAILS', { cardId: tile.id, ...(isContentCard && { item: tile }) });
    }
  }

  function pressButton() {
    runAction();
    logBannerCTAEvent(tile.title, buttonBannerType, tile.primaryCTAText, placement);
  }

  // Without a handler, the card is told that there are no details to open. The context makes the
  // tile's title available to the components inside the card.
  return (
    <CardNameContext value={tile.title}>
      <Card data={tile} onPressDetails={hasLink ? openDetails : undefined} onPressButton={pressButton} />
    </CardNameContext>
  );
}

/**
 * The band is positioned absolutely and drawn first, so it lies behind the caption and the upper
 * part of the cards without taking up space.
 */
const styles = StyleSheet.create({
  onBand: { paddingTop: 8 },
  band: { position: 'absolute', top: 0, width: '100%', height: 185, backgroundColor: theme.light.colors.picksAccent },
  // Browsers cut off shadows at the list's edge, so leave room below the cards.
  cards: { paddingRight: 10, paddingBottom: 28 },
});
