/*
 * Shows one order from the points history in full: when and where it was placed, the points it
 * earned, how they add up, the member's tier and the order itself. The whole entry arrives in the
 * route params, so nothing is requested here; the store supplies just the tier names. Texts and
 * point rows are worked out by the helpers in `activityTexts`, and the order part is left to
 * `ActivityOrderSummary`.
 */
import { ETierCodes } from '@corvane/core';
import {
  Divider,
  HeaderThree,
  HeaderTwo,
  Icon,
  ParagraphSmall,
  SecondaryLink,
  Subheader1,
  Subheader3,
  Touchable,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { TKRPointsEarnedBG, TKRPointsEarnedLogo } from '../../../assets/images/drawings/rewards';
import { Screen } from '../../../components/screen/Screen';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { ERewardsOption } from '../../../config/constants/rewards';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens, ERewardsScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { centred, size, upper } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { ActivityOrderSummary, AmountRow } from './ActivityOrderSummary';
import { formatOrderDate, pointsRows, totalPointsOf } from './activityTexts';

export function TKRUserRewardsActivityDetailsScreen({ route, navigation }: ScreenProps<'REWARDS_ACTIVITY_DETAILS'>) {
  const entry = route.params.data;
  // The selector takes a tier code and returns another selector, which is why it is called inside
  // `useAppSelector`.
  const { NKV_getTierNameFromConfigurationByCode: tierNamed } = select.user;
  // The base and elite names label rows of the points breakdown, where the entry itself carries
  // only type codes.
  const base = useAppSelector(tierNamed(ETierCodes.BASE));
  const elite = useAppSelector(tierNamed(ETierCodes.ELITE));
  // Looked up from the code stored in the entry, so it can differ from the tier the member has
  // now. The link below it leads to the current status.
  const tierAtOrder = useAppSelector(tierNamed(entry.tierCode));
  // Formatted once, so the banner and the total row show the same figure.
  const points = formatPoints(totalPointsOf(entry));

  // The page runs from order facts through the earned points to the breakdown and the order. The
  // store number is left out when the entry has none, while the location line stays. The title of
  // the points summary is itself a button that opens the explanation. The status link uses
  // `popTo`, which returns to the rewards page already in the stack instead of pushing a second
  // one, and hands it the tab to show. Index keys are enough for the point rows because they keep
  // no state of their own.
  return (
    <Screen scroll>
      <View style={styles.block}>
        <HeaderTwo role="heading" testID="TKRTransactionDetailsTitle" numberOfLines={2} style={size(28)}>
          {t('orders.orderDetails.id', { id: entry.transaction?.number })}
        </HeaderTwo>
        <Divider />
        <Subheader3 style={styles.status}>{t('orders.completed')}</Subheader3>
        <View style={styles.fact}>
          <Subheader3 style={upper}>{t('orders.orderPlaced')}</Subheader3>
          <ParagraphSmall>{formatOrderDate(entry.createdDate)}</ParagraphSmall>
        </View>
        <View style={styles.fact}>
          <Subheader3 style={upper}>{t('torchingRewards.pointsActivity.storeLocationTitle')}</Subheader3>
          {entry.storeId ? <ParagraphSmall>{`#${entry.storeId}`}</ParagraphSmall> : null}
          <ParagraphSmall>{entry.storeLocation}</ParagraphSmall>
        </View>
      </View>

      <View style={styles.earned}>
        <TKRPointsEarnedBG style={StyleSheet.absoluteFill} />
        <View>
          <TKRPointsEarnedLogo />
        </View>
        <Subheader1 style={styles.earnedText}>
          {t('torchingRewards.pointsActivity.pointsActivityPointsEarned', { points })}
        </Subheader1>
      </View>

      <View style={styles.block}>
        <Touchable
          hitSlop={12}
          onPress={() => navigation.navigate(EModalScreens.POINTS_SUMMARY_MODAL)}
          style={styles.summaryTitle}
        >
          <HeaderThree>{t('torchingRewards.pointsActivity.pointsSummaryTitle')}</HeaderThree>
          <Icon name="info" size={16} />
        </Touchable>
        {pointsRows(entry, { base, elite }).map((row, index) => (
          <AmountRow key={index} {...row} />
        ))}
        <AmountRow
          isBold
          label={t('torchingRewards.pointsActivity.pointsActivityTotalPointsTitle')}
          value={t('torchingRewards.pointsActivity.cardPoint', { points })}
          valueColor="common.green"
        />
        <Divider />
        <View style={styles.memberStatus}>
          <ParagraphSmall>{t('torchingRewards.pointsActivity.pointsActivityMemberStatusTitle')}</ParagraphSmall>
          <Subheader1 style={upper}>{tierAtOrder}</Subheader1>
          <SecondaryLink
            text={t('torchingRewards.pointsActivity.pointsActivityViewCurrentStatusCTA')}
            hitSlop={12}
            onPress={() => navigation.popTo(ERewardsScreens.USER_REWARDS, { activeTab: ERewardsOption.REWARDS })}
          />
        </View>
        <Divider />
        <ActivityOrderSummary entry={entry} />
      </View>
    </Screen>
  );
}

/**
 * `earned` has a fixed height because its background drawing is positioned absolutely and adds no
 * height of its own. `alignSelf: 'flex-start'` keeps the black status label, and the touch area of
 * the summary title, as wide as their content instead of the full row.
 */
const styles = StyleSheet.create({
  block: { gap: 14, paddingVertical: 24, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
  status: {
    ...upper,
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 12,
    color: palette.common.white,
    backgroundColor: palette.common.black,
  },
  fact: { gap: 4 },
  earned: { height: 200, alignItems: 'center', gap: 16, paddingTop: 50 },
  earnedText: { ...centred, ...upper, width: '60%', color: palette.common.white },
  summaryTitle: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8 },
  memberStatus: { alignItems: 'center', gap: 8, paddingVertical: 6 },
});
