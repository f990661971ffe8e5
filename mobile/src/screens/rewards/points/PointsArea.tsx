/*
 * Draws the top block of the points page: the tier background, the member's balance with its
 * expiry, a progress banner and a link to the tier's benefits. The tier code read from the store
 * picks the picture, the link's position and its colours, while the tier name only goes into the
 * link text. The balance part reads the store itself, so the two components share no props. The
 * background is laid out absolutely and rendered first, so the rest is painted over it and alone
 * decides how far the block grows beyond its minimum height.
 */
import { ETierCodes } from '@corvane/core';
import { HeaderOne, HeaderTwo, ParagraphSmall, SecondaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TKRBaseTierBG, TKREliteTierBG } from '../../../assets/images/pictures';
import { TierMemberRewardsProgressBanner } from '../../../components/rewards/TierMemberRewardsProgressBanner';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens, ERewardsScreens } from '../../../config/navigation/routes';
import { useLoadRewardsTierData } from '../../../hooks/rewards/useLoadRewardsTierData';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { DEVICE_WIDTH } from '../../../theme/constants';
import { capitalized, font, size } from '../../../theme/textStyle';
import { benefitsLinkText } from '../../../utils/rewards/tierProgress';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { useOpenReceiptClaim } from '../receipts/claim';
import { formatDisplayEndDate } from '../shared/rewardDates';
import { FadeInOutPrimaryLink, ImageBackgroundWithTransition } from './fades';

const MAX_IMAGE_HEIGHT = 355;
/**
 * Used while the remaining spend is shown, which takes 16 more units of height than the block has
 * without it.
 */
const MAX_IMAGE_HEIGHT_WITH_SUB_CONTENT = 371;

export function PointsArea() {
  const navigation = useNavigation();
  const { code, name } = useAppSelector(select.user.NKV_currentTierInfo);
  const { shouldShowRemainingSpend } = useLoadRewardsTierData();
  // Each code other than BASE, a missing one included, gets the elite picture and link styles.
  const isBaseMember = code === ETierCodes.BASE;
  // The width caps the height, so the block is at least as wide as it is high at its minimum. A
  // 390-wide screen gives 371 with the remaining spend and 355 without it; a 320-wide one gives
  // 320 in both cases. It is a minimum, so longer content can still stretch the block.
  const minHeight = Math.min(
    DEVICE_WIDTH,
    shouldShowRemainingSpend ? MAX_IMAGE_HEIGHT_WITH_SUB_CONTENT : MAX_IMAGE_HEIGHT,
  );

  return (
    <View style={{ minHeight }}>
      <ImageBackgroundWithTransition source={isBaseMember ? TKRBaseTierBG : TKREliteTierBG} />
      <PointsBalance />
      <TierMemberRewardsProgressBanner />
      <FadeInOutPrimaryLink
        text={benefitsLinkText(name, !isBaseMember)}
        onPress={() => navigation.navigate(EModalScreens.TORCHING_REWARDS_STATUS_MODAL, { isBaseMember })}
        style={[styles.link, isBaseMember ? styles.baseLink : styles.eliteLink]}
        textStyle={[styles.linkText, !isBaseMember && styles.white]}
      />
    </View>
  );
}

function PointsBalance() {
  const navigation = useNavigation<ScreenProps<'USER_REWARDS'>['navigation']>();
  // The default covers a balance that is undefined, so the header shows a formatted 0 until there
  // is a value.
  const { pointsBalance = 0, pointsExpiringDate } = useAppSelector(select.user.rewardsPoints);
  const claimMissingPoints = useOpenReceiptClaim();
  // With no points nothing can expire, so the date is dropped even if the store still holds one.
  // The empty string then hides the whole expiry text below, not just the date.
  const expiry = pointsBalance > 0 ? formatDisplayEndDate(pointsExpiringDate) : '';

  // The receipt link is positioned absolutely in the corner and takes no space in the layout; the
  // 48 of top padding keeps the balance below it. `accessible` on the first row makes a screen
  // reader read the number and its unit as one element.
  return (
    <View style={styles.balance}>
      <SecondaryLink
        text={t('torchingRewards.scanReceipt')}
        hitSlop={14}
        onPress={claimMissingPoints}
        style={styles.missingPoints}
        textStyle={[styles.linkText, styles.white]}
      />
      <View accessible style={styles.row}>
        <HeaderOne testID="pointsBalance" style={[size(56, 76), styles.white]}>
          {formatPoints(pointsBalance)}
        </HeaderOne>
        <HeaderTwo style={[size(24, 50), styles.white]}>{t('rewards.shortForPoints')}</HeaderTwo>
      </View>
      <View style={styles.row}>
        {expiry ? (
          <ParagraphSmall
            style={[styles.expiry, styles.white]}
          >{`${t('torchingRewards.pointsExpiring')} ${expiry}`}</ParagraphSmall>
        ) : null}
        <SecondaryLink
          text={t('torchingRewards.viewPointsHistory')}
          hitSlop={14}
          onPress={() => navigation.navigate(ERewardsScreens.REWARDS_ACTIVITY)}
          textStyle={[styles.linkText, styles.white]}
        />
      </View>
    </View>
  );
}

/**
 * The base link's automatic top margin pushes it to the bottom of the minimum height, while the
 * elite link follows the banner at a fixed distance.
 */
const styles = StyleSheet.create({
  balance: { paddingTop: 48, paddingBottom: 28 },
  missingPoints: { position: 'absolute', top: 16, right: SCREEN_HORIZONTAL_PADDING, zIndex: 1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'baseline',
    columnGap: 6,
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
  },
  expiry: { ...font('paragraph'), fontSize: 12 },
  link: { alignSelf: 'center', marginBottom: 14 },
  baseLink: { marginTop: 'auto', paddingTop: 5 },
  eliteLink: { marginTop: 12 },
  linkText: { ...font('link', '700'), fontSize: 12, ...capitalized },
  white: { color: palette.common.white },
});
