import { ETierCodes, type StoreState } from '@corvane/core';
import { PrimaryLink, TextSkeleton } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import {
  TierMemberRewardsBannerSkeleton,
  TierMemberRewardsProgressBanner,
} from '../../../components/rewards/TierMemberRewardsProgressBanner';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { theme } from '../../../theme/navigationTheme';
import { openRewards } from '../../../utils/navigation/openTab';
import { benefitsLinkText } from '../../../utils/rewards/tierProgress';
import { TorchingRewardsGreeting } from './TorchingRewardsGreeting';

const LINK_HEIGHT = 24;

const hasProfileFailed = (state: StoreState) => queryApi.endpoints.getUserRewardsLoyaltyProfile.select()(state).isError;

/** A ZAQ member's points and tier. After a failed load it shows what is stored. */
export function LoyaltyBlock() {
  const navigation = useNavigation();
  const name = useAppSelector(select.user.name);
  const points = useAppSelector(select.user.pointsBalance);
  const { code, name: tier = '' } = useAppSelector(select.user.NKV_currentTierInfo);
  const isReady = useAppSelector(hasProfileFailed) || !!code;

  const openBenefits = () =>
    navigation.navigate('TORCHING_REWARDS_STATUS_MODAL', { isBaseMember: code === ETierCodes.BASE });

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
