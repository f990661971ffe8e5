/*
 * Builds the page of a filled bag: a scrolling list of banners, lines, deals, promo code and
 * total, with the button bar over its end. The hooks depend on each other in order: the checkout
 * gate provides `startCheckout` and `isChecking`, the alert hook needs the former, and
 * `useBagVisit` needs the alert and the latter. Without a menu, a skeleton or an error page
 * replaces everything. The bar's measured height flows back into the list's padding.
 */
import { CaloriesLegal, ItemSkeleton, LOADING_PROPS } from '@corvane/ui-kit';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OPTIMIZELY_BAG_CTA_LAYOUT } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { TryAgainPage } from '../../components/errors/TryAgainPage';
import { HappyHourNotice } from '../../components/notices/HappyHourNotice';
import { AfterFirstPaint } from '../../components/screen/AfterFirstPaint';
import { RestsWhileCovered } from '../../components/screen/RestsWhileCovered';
import { scrollPaddingForButtons } from '../../components/screen/scrollPaddingForButtons';
import { BuildConfig } from '../../config/BuildConfig';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { SCROLL_PADDING_BOTTOM } from '../../config/constants/layout';
import { BRANDS_WITH_CONDIMENTS } from '../../config/features/bag';
import { BRANDS_WITH_DISCOUNT } from '../../config/features/offers';
import { useProductsFetching } from '../../hooks/menu/useProductsFetching';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isDiscountLoading } from '../../store/isDiscountLoading';
import { getMenuQueryArgs } from '../../store/listeners/menu/loading';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { ArePricesLoading } from './ArePricesLoading';
import { BagCondimentsWithoutItems, BagUnavailableItemCountBanner, TotalExceededBanner } from './BagBanners';
import { AddMoreRow, BagCTAView } from './BagCTAView';
import { BagDealsSection } from './deals/BagDealsSection';
import { BagRedeemDeal } from './deals/BagRedeemDeal';
import { DiscountBagItems } from './deals/DiscountBagItems';
import { showsDealsInBag } from './deals/dealSelectors';
import { useDealAddedNotice } from './deals/useDealAddedNotice';
import { useCheckoutGate } from './gate/useCheckoutGate';
import { useShowPromoCodeAlert } from './gate/useShowPromoCodeAlert';
import { BagItems } from './lines/BagItems';
import { CondimentsSection } from './lines/CondimentsSection';
import { type PromoCodeHandle, PromoCodeSection } from './promo/PromoCodeSection';
import { RecommendedBagItems } from './recommended/RecommendedBagItems';
import { BagTotal } from './totals/BagTotal';
import { BagTotalHeader } from './totals/BagTotalHeader';
import { useBagActions } from './useBagActions';
import { useBagVisit } from './useBagVisit';
import { usePreloadContactRules } from './usePreloadContactRules';

/** Only for a bag that isn't empty. */
export function BagList() {
  const { addMoreFromBag, signInFromBag } = useBagActions();
  // Empty until `PromoCodeSection` is mounted, which happens inside `AfterFirstPaint` and not at
  // all without a menu.
  const promoCode = useRef<PromoCodeHandle>(null);
  // Lets the checkout gate apply a code that was typed but not submitted. Without a mounted
  // section there is no typed code, so the result is `true`, the same as if applying had
  // succeeded.
  const applyTypedCode = async () => promoCode.current?.applyTyped() ?? true;
  const { pressCheckout, startCheckout, isChecking } = useCheckoutGate({ addMoreFromBag, applyTypedCode });
  // Shared by `useBagVisit` and the promo code section, which opens it with 'membersOnly'.
  const showHeaderAlert = useShowPromoCodeAlert({ startCheckout, signInFromBag });
  useBagVisit(showHeaderAlert, isChecking);
  useDealAddedNotice();
  usePreloadContactRules();

  // Keep the prices visible while the checks before checkout refetch the discount, because prices rarely change.
  const arePricesLoading = useAppSelector(isDiscountLoading) && !isChecking;
  // Independent of the next flag: this one decides about `BagRedeemDeal`, further down the list.
  const showsDeals = useTimeDependentSelector(showsDealsInBag);
  // Despite its name, this setting removes `BagDealsSection`. The promo code section stays.
  const hidesDealsBlock = useAppSelector(select.applicationConfig.disablePromocodeMessage);
  const caloriesLegal = useAppSelector(select.menu.caloriesLegal);
  const hasProducts = useAppSelector(select.menu.hasProducts);
  // Products already in the store are enough, so a running or failed refetch doesn't hide a bag
  // that can be shown.
  const isMenuKnown = useProductsFetching().isSuccess || hasProducts;
  // Separates waiting from failure: without a menu, the skeleton stays until the loads have ended,
  // and then the error page appears.
  const haveLoadsEnded = useAppSelector(haveMenuLoadsEnded);
  const layout = useOptimizelyDecision(OPTIMIZELY_BAG_CTA_LAYOUT);

  // Also handed to the recommended items and the promo code section as `page`, so they work with
  // the same scroll view.
  const list = useRef<ScrollView>(null);
  // The optional call covers renders without the list, when the skeleton or the error page is
  // shown.
  const scrollToTop = () => list.current?.scrollTo({ y: 0, animated: true });
  // 0 until the bar's first layout. A bar 90 high then gives a bottom padding of at least 90 + 20
  // = 110, so the last section can be scrolled clear of the bar.
  const [barHeight, setBarHeight] = useState(0);

  // Only the menu tells which dishes are unavailable, so don't show the lines without the menu.
  if (!isMenuKnown) return haveLoadsEnded ? <MenuErrorPage /> : <LinesSkeleton />;

  // The condiments warning is outside the scroll view, so it stays in sight while the list moves.
  // Taps are "handled" so that a button in the list reacts at once while the keyboard is open,
  // instead of the first tap just closing it. Scrolling stops while skeletons cover the prices,
  // and the context tells the sections inside about it; the button bar is outside that context.
  return (
    <>
      <BagCondimentsWithoutItems />
      <ScrollView
        ref={list}
        scrollEnabled={!arePricesLoading}
        keyboardShouldPersistTaps="handled"
        style={scrollPaddingForButtons(barHeight)}
        contentContainerStyle={{ paddingBottom: Math.max(SCROLL_PADDING_BOTTOM, barHeight + 20) }}
      >
        <ArePricesLoading value={arePricesLoading}>
          <RestsWhileCovered>
            <TotalExceededBanner />
            <HappyHourNotice />
            <BagUnavailableItemCountBanner />
            <BagTotalHeader />
            {layout === 'split' ? <AddMoreRow onPress={addMoreFromBag} /> : null}
            {hidesDealsBlock ? null : <BagDealsSection />}
            <BagItems onOfferApply={scrollToTop} />
            {isBrandIn(BRANDS_WITH_CONDIMENTS) ? <CondimentsSection /> : null}
            {isBrandIn(BRANDS_WITH_DISCOUNT) ? <DiscountBagItems /> : null}
            <AfterFirstPaint>
              {showsDeals ? <BagRedeemDeal scrollToTop={scrollToTop} /> : null}
              <RecommendedBagItems page={list} />
              <PromoCodeSection ref={promoCode} page={list} onSignInAlertCall={() => showHeaderAlert('membersOnly')} />
              <BagTotal />
              {isBrandIn(BRAND_IDS.Nobix) ? (
                <CaloriesLegal
                  data={caloriesLegal}
                  baseUrl={BuildConfig.WEB_URL}
                  style={styles.calories}
                  richTextTextStyles={styles.caloriesText}
                />
              ) : null}
            </AfterFirstPaint>
          </RestsWhileCovered>
        </ArePricesLoading>
      </ScrollView>
      <BagCTAView
        layout={layout}
        onPressMore={addMoreFromBag}
        onPressCheckout={pressCheckout}
        isChecking={isChecking}
        onPressSignIn={signInFromBag}
        onHeightChange={setBarHeight}
      />
    </>
  );
}

const LinesSkeleton = () => (
  <View {...LOADING_PROPS} testID="bagSkeleton" style={styles.skeleton}>
    <ItemSkeleton />
    <ItemSkeleton />
    <ItemSkeleton />
  </View>
);

/**
 * Shown by `BagList` in place of the whole page, including the button bar, so retrying is the one
 * action it offers.
 */
function MenuErrorPage() {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(select.user.storeId);
  // Starts the request directly instead of through a query hook, and nothing here waits for it.
  // Once the products are in the store, `isMenuKnown` turns true in `BagList` and the bag replaces
  // this page.
  const reload = () => void dispatch(queryApi.endpoints.getMenuData.initiate(getMenuQueryArgs(storeId), REFETCH_ONCE));

  return <TryAgainPage title={t('menu.error')} subtitle={t('menu.errorMessage')} onRetry={reload} />;
}

const styles = StyleSheet.create({
  skeleton: { paddingTop: 15 },
  calories: { marginTop: 14 },
  caloriesText: { color: palette.grey[6] },
});
