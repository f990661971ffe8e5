/*
 * Shows the loyalty panel on home: a greeting with the points, the progress towards the next tier
 * and a link to the tier's benefits. The points balance and the tier come from the store, and the
 * loyalty profile request fills them. A known balance decides between content and skeletons, and a
 * failed request matters only while no balance is known. The request is repeated for outdated
 * points, when the screen gets focus after a failure, and from the retry button.
 */
import { ETierCodes } from '@corvane/core';
import { PrimaryLink, TextSkeleton, useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LoadErrorPage } from '../../../components/errors/LoadErrorPage';
import {
  TierMemberRewardsBannerSkeleton,
  TierMemberRewardsProgressBanner,
} from '../../../components/rewards/TierMemberRewardsProgressBanner';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { useReloadOutdatedPoints } from '../../../hooks/rewards/useReloadOutdatedPoints';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { select } from '../../../store/select/select';
import { theme } from '../../../theme/navigationTheme';
import { openRewards } from '../../../utils/navigation/openTab';
import { benefitsLinkText } from '../../../utils/rewards/tierProgress';
import { TorchingRewardsGreeting } from './TorchingRewardsGreeting';

/**
 * Shared by the link and its skeleton, so the panel keeps its height when the link appears.
 */
const LINK_HEIGHT = 24;

export function LoyaltyBlock() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const name = useAppSelector(select.user.name);
  const points = useAppSelector(select.user.knownPointsBalance);
  const { code, name: tier = '' } = useAppSelector(select.user.NKV_currentTierInfo);
  const hasFailed = useLoadState('getUserRewardsLoyaltyProfile') === 'failed';
  // A balance of 0 is known and counts as ready. Only `undefined` means that nothing has been
  // loaded yet.
  const isReady = points !== undefined;

  const load = () => dispatch(queryApi.endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE));
  useReloadOutdatedPoints(load);
  // `useFocusEffect` runs its callback again whenever the function changes, so a plain arrow
  // function here could repeat a failed request after each render. `void` is needed because the
  // effect would take a returned value for its cleanup function.
  useFocusEffect(useEventCallback(() => void (hasFailed && load())));

  const openBenefits = () =>
    navigation.navigate('TORCHING_REWARDS_STATUS_MODAL', { isBaseMember: code === ETierCodes.BASE });

  // After a failed reload with a known balance, the normal panel stays with the old points.
  // Without a balance, the greeting gets neither points nor a loading state, so it shows the name
  // alone above the retry button.
  if (hasFailed && !isReady) {
    return (
      <View style={styles.panel}>
        <TorchingRewardsGreeting name={name} isLoading={false} />
        <LoadErrorPage showImage={false} onRetry={load} />
      </View>
    );
  }

  // Without a balance and without a failure, all three parts show skeletons.
  return (
    <View style={styles.panel}>
      <TorchingRewardsGreeting name={name} points={points} isLoading={!isReady} onPressPoints={openRewards} />
      {isReady ? <TierMemberRewardsProgressBanner /> : <TierMemberRewardsBannerSkeleton />}
      {isReady ? (
        <PrimaryLink
          text={benefitsLinkText(tier, code === ETierCodes.ELITE)}
          hitSlop={10}
          onPress={openBenefits}
          style={styles.link}
        />
      ) : (
        <TextSkeleton rowStyle={[styles.link, styles.linkSkeleton]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 14, paddingTop: 20, paddingBottom: 12, backgroundColor: theme.light.colors.picksAccent },
  link: { height: LINK_HEIGHT, alignSelf: 'center' },
  linkSkeleton: { width: 180 },
});
