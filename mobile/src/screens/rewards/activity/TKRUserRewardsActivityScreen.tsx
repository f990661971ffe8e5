/*
 * Lists the member's points history for the last twelve months, with a pull gesture to reload and
 * a link for claiming missing points. The start date is state and also the query's argument, so
 * moving it is itself a way of loading. Rows come from the store while the load state is "loaded"
 * and from the query's own data otherwise. Each row is a card, and cards for orders lead to the
 * details screen with their entry as the param.
 */
import { ERewardsActivityType, inZone, mapToErrorMessage, type PointsActivityEntry } from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  Loader,
  ParagraphSmall,
  ParagraphSmallStrong,
  PullToRefresh,
  SecondaryLink,
  Subheader2,
  Subheader3,
  Text,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { DATE_FORMAT, DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR } from '../../../config/constants/dateFormats';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { ERewardsScreens } from '../../../config/navigation/routes';
import { useLoadState } from '../../../hooks/app/useLoadState';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { asWritten, font, size, upper } from '../../../theme/textStyle';
import { format } from '../../../utils/time/formatInZone';
import { useOpenReceiptClaim } from '../receipts/claim';
import { BalanceLine } from '../shared/BalanceBanner';
import { RewardsErrorPage } from '../shared/RewardsErrorPage';
import { useLoadInFront } from '../shared/useLoadInFront';
import { EActivityModelNames, signedPoints } from './activityTexts';

const { useGetUserRewardsPointsActivityQuery } = queryApi.hooks;

/**
 * Counted back from the moment of the call and written in `DATE_FORMAT`. Because the result is a
 * string, two calls can be compared with `===`.
 */
const twelveMonthsAgo = () => inZone(Date.now()).minus({ months: 12 }).toFormat(DATE_FORMAT);

export function TKRUserRewardsActivityScreen() {
  // The function itself is passed, so React calls it for the first render only and the date then
  // stays put until `load` moves it.
  const [fromDate, setFromDate] = useState(twelveMonthsAgo);
  const { data, error, refetch } = useGetUserRewardsPointsActivityQuery({ fromDate });
  const loadState = useLoadState('getUserRewardsPointsActivity');
  const stored = useAppSelector(select.user.pointsActivity);
  // After a failed refetch, which deletes the stored history, show the last response.
  const entries = loadState === 'loaded' ? stored : data;
  const claimMissingPoints = useOpenReceiptClaim();

  // Serves both the pull gesture and the retry button of the error page.
  const load = useLoadInFront(() => {
    const start = twelveMonthsAgo();
    // With an unchanged start date, setting the state again would do nothing, so the query has to
    // be repeated explicitly.
    if (start === fromDate) return refetch();
    // The date has moved on since the last load. Changing the query's argument makes the hook ask
    // for the new range, so a refetch here would only repeat the old one.
    setFromDate(start);
  });
  const pull = usePullToRefresh(load);

  // An error replaces the page only when there are no entries to show. If a reload fails while
  // earlier entries are at hand, the list stays.
  if (!entries && loadState === 'failed') return <RewardsErrorPage message={mapToErrorMessage(error)} onRetry={load} />;
  // An empty history is an array and so passes this check: the member then sees the heading above
  // an empty list, not an endless loader.
  if (!entries) return <Loader isActive />;

  // The index is part of each row's key because two entries may share a creation date, which alone
  // would give duplicate keys.
  return (
    <Screen>
      <View style={styles.strip}>
        <BalanceLine />
        <SecondaryLink
          text={t('torchingRewards.scanReceipt')}
          hitSlop={12}
          onPress={claimMissingPoints}
          textStyle={styles.stripLink}
        />
      </View>
      <FlatList
        testID="pointsHistory"
        data={entries}
        keyExtractor={({ createdDate }, index) => `${index}${createdDate}`}
        renderItem={({ item }) => <RewardsActivityCard entry={item} />}
        ListHeaderComponent={
          <Subheader2 role="heading" style={styles.heading}>
            {t('torchingRewards.pointsActivity.pastDaysHeader')}
          </Subheader2>
        }
        refreshControl={<PullToRefresh {...pull} />}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * One card of the history. It reads navigation from the hook, typed for the activity route, so the
 * list does not have to pass it down.
 */
function RewardsActivityCard({ entry }: { entry: PointsActivityEntry }) {
  const { createdDate, type, points, storeLocation, description, transaction } = entry;
  const navigation = useNavigation<ScreenProps<'REWARDS_ACTIVITY'>['navigation']>();
  // The amount spent and the details link appear for this type alone. The amount also needs a
  // total other than 0.
  const isOrder = type === ERewardsActivityType.BASE_EARN;
  // Zero counts as a gain and is shown in green, though `signedPoints` puts no plus before it. An
  // entry without points takes the other colour.
  const isGain = points !== undefined && points >= 0;

  // The last line prefers the store location and falls back to the description, also when the
  // location is an empty string.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.date}>{format(createdDate, DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR)}</Text>
        <Subheader3 color={isGain ? 'common.green' : 'error.main'} style={styles.points}>
          {signedPoints(points)}
        </Subheader3>
      </View>
      <View style={styles.body}>
        <View style={styles.row}>
          <Subheader2>{type ? EActivityModelNames[type] : null}</Subheader2>
          {isOrder && transaction?.total ? (
            <ParagraphSmallStrong>{inDollars(transaction.total)}</ParagraphSmallStrong>
          ) : null}
        </View>
        <View style={styles.row}>
          <ParagraphSmall color="grey.6" style={styles.place}>
            {storeLocation || description}
          </ParagraphSmall>
          {isOrder ? (
            <SecondaryLink
              text={t('torchingRewards.pointsActivity.viewDetails')}
              hitSlop={14}
              onPress={() => navigation.navigate(ERewardsScreens.REWARDS_ACTIVITY_DETAILS, { data: entry })}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The date label rounds just its top left and bottom right corners; the 6 matches the card's
 * radius, so the label follows the card's corner.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 38,
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
    backgroundColor: palette.grey[1],
  },
  stripLink: { ...font('link', '700'), fontSize: 14, ...asWritten },
  list: { padding: SCREEN_HORIZONTAL_PADDING },
  heading: { ...upper, marginTop: 8, marginBottom: 16 },
  card: { ...shadows.secondaryShadow, marginBottom: 12, borderRadius: 6, backgroundColor: palette.common.white },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  date: {
    ...font('subheader'),
    ...size(16, 20),
    paddingVertical: 4,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
    color: palette.common.white,
    backgroundColor: palette.common.black,
  },
  points: { marginRight: 12 },
  body: { gap: 6, padding: 12 },
  place: { flex: 1 },
});
