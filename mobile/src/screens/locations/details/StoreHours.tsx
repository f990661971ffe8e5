/*
 * Lists a restaurant's opening hours, one row for each weekday that occurs in its data.
 * `StoreHours` works out the start of today in the restaurant's time zone, and passes it on both
 * to find today's row and to look up the hours of each day. A day's opening times become lines of
 * text, or a closed message if there are none.
 */
import type { StoreInfo } from '@corvane/core';
import { LARGEST_SCALE_OF_NAMES, Paragraph, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { TIME_PATTERN } from '../../../config/constants/time';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { upper } from '../../../theme/textStyle';
import { openingTimesOn } from '../../../utils/hours/openingTimes';
import type { OpeningTimes } from '../../../utils/hours/openingWindow';
import { formatTime, is24HoursStore } from '../../../utils/hours/timeOfDay';
import { getTodayDayOfWeek, inStoreZone } from '../../../utils/hours/zonedTime';

const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/**
 * For other brands this is undefined, and today's row then looks like the rest.
 */
const todayColor = byBrand(
  { [BRAND_IDS.Mervos]: palette.primary.light, [BRAND_IDS.Nobix]: colors.primaryVariant },
  undefined,
);

function weekdaysOf({ locationHours = [] }: StoreInfo): string[] {
  // A weekday can have several entries in `locationHours`. The set keeps one of each, in order of
  // first appearance, so that days don't repeat and the row keys stay unique.
  const days = [...new Set(locationHours.map(({ dayOfWeek }) => dayOfWeek))];
  const startsOnMonday = isBrandIn([BRAND_IDS.Mervos, BRAND_IDS.Nobix]);
  // Sorting in place is harmless here, because `days` is a new array. A name that isn't in `WEEK`
  // has index -1 and would come before Monday.
  return startsOnMonday ? days.sort((a, b) => WEEK.indexOf(a) - WEEK.indexOf(b)) : days;
}

const textOf = ({ openTime, closeTime }: OpeningTimes) =>
  is24HoursStore(openTime, closeTime)
    ? t('storeLocation.locationDetails.open24Hours')
    : `${formatTime(openTime, TIME_PATTERN)} - ${formatTime(closeTime, TIME_PATTERN)}`;

function hoursOn(store: StoreInfo, weekday: string, today: number): string {
  // Without a time zone, the restaurant's current date is unknown, so holiday hours could be wrong.
  if (!store.storeTimezone) return '';
  // Two opening times on one day give two lines. No opening times join to an empty string, which
  // `||` replaces with the closed text.
  return openingTimesOn(store, weekday, today).map(textOf).join('\n') || t('storesList.closedStore');
}

/** Shows the next seven days, including changes for holidays. */
export function StoreHours({ store }: { store: StoreInfo }) {
  const today = useTimeDependentValue(() => inStoreZone(store).startOf('day').toMillis());
  const todaysName = getTodayDayOfWeek(store.storeTimezone, today);

  return weekdaysOf(store).map((day) => {
    const highlight = day === todaysName && todayColor ? { color: todayColor } : undefined;
    return (
      <View key={day} accessible style={styles.row}>
        <Subheader2 maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES} style={[upper, highlight]}>
          {day}
        </Subheader2>
        <Paragraph style={[styles.hours, highlight]}>{hoursOn(store, day, today)}</Paragraph>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: byBrand({ [BRAND_IDS.Nobix]: 16 }, 18),
  },
  hours: { flexShrink: 1, textAlign: 'right' },
});
