/*
 * Lays out the whole points page as one scroll view with three direct children: the top block, an
 * optional sticky bar of section names, and the sections themselves. Pressing a name in the bar
 * calls back with its index, which is turned into a ref, measured and scrolled to. That works only
 * while the names and the linked blocks keep the same order. The height of the top block is kept
 * in a ref, since it is needed at the moment of a press and not for rendering.
 */
import { ExperienceBlockType } from '@corvane/core';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OPTIMIZELY_TORCHING_CHECKIN_ON_REWARDS } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { RewardEngagementTypes } from '../../../analytics/vocabulary/rewardValues';
import { ListFallback } from '../../../components/emptyState/ListFallback';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { Flag } from '../../../config/Flag';
import { TORCHING_CHECK_IN_ENABLED } from '../../../config/features/offers';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { RewardsCheckIn } from '../checkIn/RewardsCheckIn';
import { RedeemPointsBanner, RedeemPointsNavBar, RewardsPointsBanner } from './banners';
import { canAffordNoReward } from './canAffordNoReward';
import { ExperienceSection } from './ExperienceSection';
import { FoodSection } from './FoodSection';
import { PointsArea } from './PointsArea';
import { YourRewards } from './YourRewards';

export function TorchinRewards({ onRetry }: { onRetry: () => void }) {
  const catalogLoad = useLoadState('getRewardsCatalog');
  const blocks = useAppSelector(select.experienceBlocks.NKV_experienceBlocks);
  const certificates = useAppSelector(select.rewardsCatalog.availableCertificates);
  // The selector yields a boolean, so the page re-renders when the answer changes and not with
  // each change of the balance.
  const notEnoughPoints = useAppSelector(canAffordNoReward);
  const isCheckInHidden = useOptimizelyDecision(OPTIMIZELY_TORCHING_CHECKIN_ON_REWARDS);

  const page = useRef<ScrollView>(null);
  const barTop = useRef(0);
  const belowBar = useRef<View>(null);
  const food = useRef<View>(null);
  const events = useRef<View>(null);
  const gear = useRef<View>(null);

  const hasBar = blocks.length > 0;
  // Only these two kinds of block have a section below to scroll to. Other kinds still count for
  // `hasBar`, so the bar can appear with the food name alone.
  const linkedBlocks = blocks.filter(({ id }) => id === ExperienceBlockType.Events || id === ExperienceBlockType.Merch);
  // Food always comes first, which shifts the blocks by one: `sections[1]` is the title of
  // `linkedBlocks[0]`.
  const sections = [t('torchingRewards.redeem.foodHeader'), ...linkedBlocks.map(({ title }) => title ?? '')];

  function scrollToSection(index: number) {
    // Index 0 looks up `linkedBlocks[-1]`, which is undefined and so means food. With merch listed
    // before events, index 1 finds the merch block and picks `gear`, whatever the order of the
    // sections on the page.
    const block = linkedBlocks[index - 1];
    const ofBlock = block?.id === ExperienceBlockType.Events ? events : gear;
    // Can be null, for instance for food while the fallback stands in its place; the press then
    // does nothing.
    const section = block ? ofBlock.current : food.current;
    // Measure from `belowBar`, because the sticky bar would cover the section's top otherwise.
    if (belowBar.current)
      section?.measureLayout(belowBar.current, (_left, top) => page.current?.scrollTo({ y: barTop.current + top }));
  }

  // The sticky index counts rendered children, and a null child isn't counted. Without the bar,
  // index 1 would be the view with all the sections, so no index may be passed then.
  // `collapsable={false}` keeps that view in Android's native tree, where it is needed for
  // measuring.
  return (
    <ScrollView ref={page} testID="pointsHome" stickyHeaderIndices={hasBar ? [1] : undefined} style={styles.page}>
      <View
        onLayout={({ nativeEvent }) => {
          // This block starts at 0, so its height is also where the bar begins. It is updated
          // whenever the layout changes, such as when a banner appears. With a height of 900 and a
          // section 600 below the start of `belowBar`, the page scrolls to 1500; the section lies
          // at 1550 because of the 50-high bar, and so ends up right beneath it.
          barTop.current = nativeEvent.layout.height;
        }}
      >
        <PointsArea />
        {notEnoughPoints ? <RewardsPointsBanner /> : null}
        <YourRewards />
        <RedeemPointsBanner />
      </View>
      {hasBar ? <RedeemPointsNavBar sections={sections} scrollToSection={scrollToSection} /> : null}
      <View ref={belowBar} collapsable={false} style={styles.belowBar}>
        <AfterFirstPaint>
          {certificates.length > 0 ? (
            <FoodSection ref={food} certificates={certificates} />
          ) : (
            <ListFallback load={catalogLoad} onRetry={onRetry} />
          )}
          <ExperienceSection
            ref={events}
            blockId={ExperienceBlockType.Events}
            engagement={RewardEngagementTypes.VIEW_EVENTS}
          />
          <ExperienceSection
            ref={gear}
            blockId={ExperienceBlockType.Merch}
            engagement={RewardEngagementTypes.VIEW_MERCH}
          />
          <Flag brands={TORCHING_CHECK_IN_ENABLED} condition={!isCheckInHidden}>
            <RewardsCheckIn />
          </Flag>
        </AfterFirstPaint>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.common.white },
  belowBar: { paddingBottom: 24 },
});
