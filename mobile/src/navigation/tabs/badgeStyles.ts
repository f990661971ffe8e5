import { getFontStyleForWeight } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { TabTarget } from '../../config/navigation/routeParams';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { getFont } from '../../theme/fonts/fontRegistry';

const nobixBadge = {
  ...getFontStyleForWeight('TraylaSans2024', '700'),
  fontSize: 11,
  lineHeight: 18,
  top: 0,
  left: 1,
  paddingHorizontal: 1,
  borderWidth: 1,
  backgroundColor: palette.primary.main,
  borderColor: palette.common.white,
};

const styles = StyleSheet.create({
  offerBadgeStyle: { fontFamily: getFont('paragraph'), backgroundColor: colors.primary, left: 15 },
  bagBadgeStyle: { fontFamily: getFont('paragraph'), backgroundColor: colors.primary },
  zaqRewardsBadgeStyle: { left: 0 },
  nobixRewardsBadgeStyle: nobixBadge,
  nobixBagBadgeStyle: nobixBadge,
});

const rewardsDealBadgeStyle = byBrand<TextStyle>(
  {
    [BRAND_IDS.Mervos]: styles.offerBadgeStyle,
    [BRAND_IDS.ZAQ]: { ...styles.offerBadgeStyle, ...styles.zaqRewardsBadgeStyle },
    [BRAND_IDS.Nobix]: styles.nobixRewardsBadgeStyle,
  },
  {},
);

const badgeStyle = byBrand<TextStyle>(
  {
    [BRAND_IDS.Mervos]: styles.bagBadgeStyle,
    [BRAND_IDS.ZAQ]: styles.bagBadgeStyle,
    [BRAND_IDS.Nobix]: styles.nobixBagBadgeStyle,
  },
  {},
);

// By default, the badge would cover the icon.
const FROM_THE_MIDDLE: TextStyle = { marginLeft: '50%', left: 3, end: 'auto' };

/** Despite the name, returns the style of the badge on a tab's icon. */
export function getTabBarStyle(tab: TabTarget['tab']): TextStyle | undefined {
  if (tab === 'BAG_STACK') return { ...FROM_THE_MIDDLE, ...badgeStyle };
  const countsOffers = tab === 'REWARDS_STACK' || tab === 'DEAL_STACK';
  return countsOffers ? { ...FROM_THE_MIDDLE, ...rewardsDealBadgeStyle } : undefined;
}
