import type { StoreInfo } from '@corvane/core';
import { Paragraph, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { TIME_PATTERN } from '../../../config/constants/time';
import { useAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { upper } from '../../../theme/textStyle';
import { is24hours } from '../../../utils/hours/isStoreOpen';
import { getClosingTime, getOpeningTimeForDay } from '../../../utils/hours/openingTimes';
import { getTodayDayOfWeek } from '../../../utils/hours/zonedTime';

const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const WITH_HOLIDAYS = false;

const todayColor = byBrand(
  { [BRAND_IDS.Mervos]: palette.primary.light, [BRAND_IDS.Nobix]: colors.primaryVariant },
  undefined,
);

/** The weekdays that the restaurant names. Mervos and Nobix start on Monday; ZAQ keeps the order of the record. */
function weekdaysOf({ locationHours = [] }: StoreInfo): string[] {
  const days = [...new Set(locationHours.map(({ dayOfWeek }) => dayOfWeek))];
  const startsOnMonday = isBrandIn([BRAND_IDS.Mervos, BRAND_IDS.Nobix]);
  return startsOnMonday ? days.sort((a, b) => WEEK.indexOf(a) - WEEK.indexOf(b)) : days;
}

function hoursOn(store: StoreInfo, day: string): string {
  if (is24hours(store, day, WITH_HOLIDAYS)) return t('storeLocation.locationDetails.open24Hours');
  const opens = getOpeningTimeForDay(store, day, TIME_PATTERN, WITH_HOLIDAYS);
  const closes = getClosingTime(store, day, TIME_PATTERN, WITH_HOLIDAYS);
  if (opens || closes) return `${opens} - ${closes}`;
  // Without a time zone, a restaurant's hours are unknown.
  return store.storeTimezone ? t('storesList.closedStore') : '';
}

/** The regular week. Holidays and closures show only in the status line. */
export function StoreHours({ store }: { store: StoreInfo }) {
  const today = useAsTimePasses(() => getTodayDayOfWeek(store.storeTimezone));

  return weekdaysOf(store).map((day) => {
    const highlight = day === today && todayColor ? { color: todayColor } : undefined;
    return (
      <View key={day} accessible style={styles.row}>
        <Subheader2 style={[upper, highlight]}>{day}</Subheader2>
        <Paragraph style={[styles.hours, highlight]}>{hoursOn(store, day)}</Paragraph>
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
