/*
 * Renders the date field and the time field for a scheduled delivery, side by side. Both read the
 * `time` object that the parent passes in and report back through its `chooseDay` and
 * `chooseTime`, so the component keeps no choice of its own. The dates that can be picked follow
 * from `time.times`, and the rows of the time field come from `time.timeslots`.
 */
import { isDateValid, useDatesBoundaries } from '@corvane/core';
import { PickupDate } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { PickupTime } from '../../../components/pickupTime/PickupTime';
import { isBrandIn } from '../../../config/brand';
import { dateFormat, TIME_FORMAT } from '../../../config/constants/time';
import { BRANDS_WITH_MINIMUM_DATE_TODAY } from '../../../config/features/hours';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';
import { font } from '../../../theme/textStyle';
import { inTimeZone } from '../../../utils/hours/zonedTime';
import type { CheckoutTime } from './useCheckoutTime';

export function DeliveryTimeFields({ time }: { time: CheckoutTime }) {
  // Both boundaries must exist, or the date field is disabled. This also holds for the brands
  // whose minimum is today, because `isDisabled` tests `minimumDate` itself and not the date that
  // is passed on.
  const { minimumDate, maximumDate } = useDatesBoundaries(time.times);
  // The day starts at midnight in `time.timezone`, not in the phone's zone, so a customer
  // elsewhere still gets the right first day. It is kept as a number of milliseconds, and becomes
  // a `Date` again on render.
  const today = useTimeDependentValue(() => inTimeZone(Date.now(), time.timezone).startOf('day').toMillis());

  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <PickupDate
          isRequired
          label={t('checkout.deliveryDate')}
          value={isDateValid(time.time) ? time.time : undefined}
          dateFormat={dateFormat}
          timezone={time.timezone}
          minimumDate={isBrandIn(BRANDS_WITH_MINIMUM_DATE_TODAY) ? new Date(today) : minimumDate}
          maximumDate={maximumDate}
          isDisabled={!minimumDate || !maximumDate}
          onDateSelect={time.chooseDay}
          styles={{ container: styles.dateBox, text: styles.dateText }}
        />
      </View>
      <View style={styles.column}>
        <PickupTime
          pickupTimeText={t('checkout.deliveryTime')}
          // If `status` is "missing", `time.time` is a default that the customer hasn't chosen.
          time={time.status === 'missing' ? '' : time.time}
          timeslots={time.timeslots}
          timeFormat={TIME_FORMAT}
          timezone={time.timezone}
          preparationTime={time.minutesUntilReady}
          showAsapTime={time.showAsapTime}
          hasError={!!time.problem}
          disabled={!!time.whyClosed}
          onSelectTime={time.chooseTime}
        />
      </View>
    </View>
  );
}

/**
 * Both columns have `flex: 1`, so they share the width equally after the gap of 12.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  dateBox: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.gray6,
  },
  dateText: { ...font('form'), fontSize: 16, lineHeight: 24 },
});
