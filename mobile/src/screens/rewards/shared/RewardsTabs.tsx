/*
 * Draws the strip that switches between the rewards and play tabs. The parent owns the active tab
 * and changes it in onTabPress.
 */
import { Tabs } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { TKRRewardsLogo } from '../../../assets/images/drawings/rewards';
import { ERewardsOption, REWARDS_OPTIONS } from '../../../config/constants/rewards';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';

/**
 * Accepts any value, such as a route parameter. Whatever isn't the play tab, including undefined,
 * becomes the rewards tab.
 */
export const toRewardsTab = (name: unknown) =>
  name === ERewardsOption.PLAY ? ERewardsOption.PLAY : ERewardsOption.REWARDS;

type Props = {
  activeTab: ERewardsOption;
  onTabPress: (tab: ERewardsOption) => void;
  /** Shows the logo of ZAQ's points program instead of the first tab's icon and label. */
  hasLogo?: boolean;
};

export function RewardsTabs({ activeTab, onTabPress, hasLogo }: Props) {
  // Relies on the order of REWARDS_OPTIONS: rewards first, play second.
  const [rewardsTab, playTab] = REWARDS_OPTIONS;
  // The logo replaces the tab's own label, so it has to show by its colour whether the tab is
  // active.
  const logoColor = activeTab === rewardsTab.name ? palette.common.white : palette.grey[4];
  const tabs = [
    hasLogo ? { ...rewardsTab, overrideComponent: <TKRRewardsLogo color={logoColor} /> } : rewardsTab,
    playTab,
  ];

  return <Tabs tabs={tabs} activeTab={activeTab} onTabPress={onTabPress} style={styles.strip} />;
}

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.black },
});
