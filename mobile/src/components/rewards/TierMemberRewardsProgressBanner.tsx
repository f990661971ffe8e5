import {
  AnimatedBoxShadowContainer,
  BoxShadowContainer,
  Icon,
  LARGEST_SCALE_IN_SMALL_SPACES,
  ProductTitle,
  ProgressBar,
  Subheader3,
  TextSkeleton,
} from '@corvane/ui-kit';
import { Animated, StyleSheet, View } from 'react-native';
import { SCREEN_HORIZONTAL_PADDING } from '../../config/constants/layout';
import { useLoadRewardsTierData } from '../../hooks/rewards/useLoadRewardsTierData';
import { palette } from '../../theme/colors/palette';
import { centred, font, size, upper } from '../../theme/textStyle';
import { useTierContainerAnimation } from './useTierContainerAnimation';

const PROGRESSBAR_HEIGHT = 25;
const progressBarStyles = { progressInactive: { borderTopLeftRadius: 12, borderBottomLeftRadius: 12 } };

export function TierMemberRewardsProgressBanner() {
  const tier = useLoadRewardsTierData();
  const { animatedBackgroundColor, baseTierOpacity, eliteTierOpacity } = useTierContainerAnimation(tier.isElite);
  if (!tier.hasTier && !tier.hasProgress) return null;

  // Render both tiers' designs, so that one can fade into the other.
  return (
    <AnimatedBoxShadowContainer testID="tierBanner" style={[styles.card, { backgroundColor: animatedBackgroundColor }]}>
      <View style={styles.header}>
        <Animated.View aria-hidden={!tier.isElite} style={[styles.headerLayer, { opacity: eliteTierOpacity }]}>
          <Icon name="new_fire" size={21} color="error.light" />
          <Subheader3 maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES} style={[styles.title, styles.white]}>
            {tier.eliteHeader}
          </Subheader3>
        </Animated.View>
        <Animated.View aria-hidden={tier.isElite} style={[styles.headerLayer, { opacity: baseTierOpacity }]}>
          <Subheader3 maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES} style={styles.title}>
            {tier.baseHeader}
          </Subheader3>
        </Animated.View>
      </View>
      {tier.hasProgress ? (
        <ProgressBar
          step={tier.progressSpend}
          steps={tier.thresholdSpend}
          message={tier.message}
          isBonusUnlocked={tier.isBonusUnlocked}
          height={PROGRESSBAR_HEIGHT}
          styles={progressBarStyles}
        />
      ) : null}
      <View>
        <Animated.View aria-hidden={tier.isElite} style={{ opacity: baseTierOpacity }}>
          <ProductTitle style={styles.line}>{tier.baseStatusInfo}</ProductTitle>
        </Animated.View>
        <Animated.View aria-hidden={!tier.isElite} style={[StyleSheet.absoluteFill, { opacity: eliteTierOpacity }]}>
          <ProductTitle style={[styles.line, styles.white]}>{tier.eliteStatusInfo}</ProductTitle>
        </Animated.View>
      </View>
      {tier.shouldShowRemainingSpend ? (
        <Animated.View style={{ opacity: eliteTierOpacity }}>
          <ProductTitle style={[styles.line, styles.white]}>{tier.requalificationInfo}</ProductTitle>
        </Animated.View>
      ) : null}
    </AnimatedBoxShadowContainer>
  );
}

export function TierMemberRewardsBannerSkeleton() {
  return (
    <BoxShadowContainer testID="tierBannerSkeleton" style={styles.card}>
      <TextSkeleton style={styles.skeletonHeader} rowStyle={styles.skeletonText} />
      <TextSkeleton style={styles.skeletonProgress} rowStyle={styles.skeletonBar} />
      <TextSkeleton style={styles.skeletonLine} rowStyle={styles.skeletonText} />
    </BoxShadowContainer>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: SCREEN_HORIZONTAL_PADDING, padding: 16, borderRadius: 6 },
  header: { height: 21 },
  headerLayer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  title: { ...size(16, 20), ...upper },
  line: { ...font('link'), ...size(10, 14), ...upper, ...centred, marginTop: 6, color: palette.common.black },
  white: { color: palette.common.white },
  // About as high as the banner, so that the content below doesn't move.
  skeletonHeader: { alignSelf: 'center', width: '20%', marginBottom: 17 },
  skeletonProgress: { alignSelf: 'center', width: '95%', marginBottom: 16 },
  skeletonLine: { alignSelf: 'center', width: '50%' },
  skeletonText: { width: '100%', height: 16, borderRadius: 2 },
  skeletonBar: { width: '100%', height: 26, borderRadius: 25 },
});
