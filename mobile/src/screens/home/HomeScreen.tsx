import { Loader, PullToRefresh } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { OPTIMIZELY_SWITCH_MARKETING_TILES_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { MainBanner } from '../../components/marketing/MainBanner';
import { RestsWhileCovered } from '../../components/screen/RestsWhileCovered';
import { Screen } from '../../components/screen/Screen';
import { scrollPaddingForButtons } from '../../components/screen/scrollPaddingForButtons';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_GREETING_IN_MENU, BRANDS_WITH_TORCHING_GREETING_IN_MENU } from '../../config/features/home';
import { useIsCancellingOrder, useOrderHistoryCall, useRefreshOrders } from '../../hooks/orders/orderCalls';
import { usePullToRefresh } from '../../hooks/screen/usePullToRefresh';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { CONTENT_REUSE_SECONDS } from '../../store/listeners/refetchOptions';
import { select } from '../../store/select/select';
import { AppUpdateBanner } from './AppUpdateBanner';
import { GreetingLine } from './greetings/GreetingLine';
import { HomeRewardsBanner } from './greetings/HomeRewardsBanner';
import { LoyaltyBlock } from './greetings/LoyaltyBlock';
import { HomeErrorPage } from './HomeErrorPage';
import { FADE_HEIGHT, HomeFooter, useFooterSpace } from './HomeFooter';
import { MarketingCarousel } from './marketing/MarketingCarousel';
import { useCampaigns } from './marketing/useCampaigns';
import { useCarouselVisibility } from './marketing/useCarouselVisibility';
import { CalorieStatements, HomeFavorites, HomeTopPicks, useIsWaitingForFavorites } from './menuBlocks';
import { useFirstRun } from './onboarding/useFirstRun';
import { RecentOrdersList } from './orders/RecentOrdersList';
import { useCommunicationModal } from './useCommunicationModal';
import { useHomeReports } from './useHomeReports';

const { useGetAssembledDataQuery } = queryApi.hooks;

export function HomeScreen() {
  useFirstRun();
  useCommunicationModal();
  useHomeReports();

  const locationId = useAppSelector(select.user.storeId);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { isFetching, isError } = useGetAssembledDataQuery(
    { locationId, isLoggedIn },
    { refetchOnMountOrArgChange: CONTENT_REUSE_SECONDS },
  );
  const hasContent = useAppSelector(
    (state) => !!select.homeMainBanner.getHomeMainBanner(state).title || select.whatsNew.cards(state).length > 0,
  );
  const { isLoading: areOrdersLoading } = useOrderHistoryCall();
  const isCancelling = useIsCancellingOrder();

  // While another screen covers home, rendering placeholders would only slow the app.
  const showsPlaceholders = (useIsFocused() || !hasContent) && isFetching;

  if (isError && !isFetching && !hasContent) return <HomeErrorPage />;

  return (
    <Screen testID="HomeContainer">
      <AppUpdateBanner />
      <RestsWhileCovered>
        <Blocks isLoggedIn={isLoggedIn} isContentLoading={showsPlaceholders} />
      </RestsWhileCovered>
      <HomeFooter />
      <Loader isActive={areOrdersLoading || isCancelling} />
    </Screen>
  );
}

function Blocks({ isLoggedIn, isContentLoading }: { isLoggedIn: boolean; isContentLoading: boolean }) {
  const banner = useAppSelector(select.homeMainBanner.getHomeMainBanner);
  const { whatsNew, exploreMore } = useCampaigns();
  const isSwitchMarketingTiles = useOptimizelyDecision(OPTIMIZELY_SWITCH_MARKETING_TILES_FLAG);
  const [upperSlot, handleWhatsNewLayout, checkUpperSlot] = useCarouselVisibility();
  const [lowerSlot, handleExploreMoreLayout, checkLowerSlot] = useCarouselVisibility();
  const refreshOrders = useRefreshOrders();
  const pull = usePullToRefresh(async () => isLoggedIn && refreshOrders());
  const paddingBottom = useFooterSpace();
  // Home appears sooner if the lower blocks render after the first frame.
  const isPastFirstFrame = useDeferredValue(true, false);
  // Favorites that appear later would push these blocks down.
  const showsLowerBlocks = !useIsWaitingForFavorites() && isPastFirstFrame;

  const upperDesign = isSwitchMarketingTiles ? 'exploreMore' : 'whatsNew';
  const lowerDesign = isSwitchMarketingTiles ? 'whatsNew' : 'exploreMore';

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    checkUpperSlot(nativeEvent);
    checkLowerSlot(nativeEvent);
  }

  return (
    <ScrollView
      testID="HomeScroll"
      refreshControl={<PullToRefresh {...pull} />}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={[styles.scroll, scrollPaddingForButtons(paddingBottom + FADE_HEIGHT)]}
      contentContainerStyle={{ paddingBottom }}
    >
      <View testID="through lower slot" onLayout={handleExploreMoreLayout}>
        <View testID="through upper slot" onLayout={handleWhatsNewLayout}>
          {isLoggedIn ? null : <MainBanner data={banner} loading={isContentLoading} />}
          {isBrandIn(BRAND_IDS.Nobix) ? <HomeRewardsBanner /> : null}
          {isLoggedIn && isBrandIn(BRANDS_WITH_GREETING_IN_MENU) ? <GreetingLine /> : null}
          {isLoggedIn && isBrandIn(BRANDS_WITH_TORCHING_GREETING_IN_MENU) ? <LoyaltyBlock /> : null}
          <MarketingCarousel
            key={upperDesign}
            ref={upperSlot}
            content="whatsNew"
            design={upperDesign}
            title={whatsNew.title}
            cards={whatsNew.cards}
            loading={isContentLoading}
          />
        </View>
        {isLoggedIn ? <RecentOrdersList /> : null}
        {isLoggedIn && isPastFirstFrame ? <HomeFavorites /> : null}
        {showsLowerBlocks ? (
          <>
            <HomeTopPicks />
            <MarketingCarousel
              key={lowerDesign}
              ref={lowerSlot}
              content="exploreMore"
              design={lowerDesign}
              title={exploreMore.title}
              cards={exploreMore.cards}
              loading={isContentLoading}
            />
          </>
        ) : null}
      </View>
      {showsLowerBlocks ? <CalorieStatements /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
});
