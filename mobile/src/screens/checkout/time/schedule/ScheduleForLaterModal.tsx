/*
 * Shows the sheet on which the customer picks a day and a time slot for a later order.
 * `useScheduleChoice` holds the choice: the day strip and the time list report presses to it, and
 * the slots on display are those it returns. The choice leaves the sheet only with Confirm, which
 * passes the slot to `onConfirm`. Closing the sheet calls `onDismiss` and passes nothing on.
 */
import {
  EToastTypes,
  HeaderThree,
  OptionItem,
  ParagraphSmall,
  ParagraphSmallStrong,
  PrimaryButton,
  scrollToFocusedProps,
  showToast,
} from '@corvane/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { DAY_FORMAT, MONTH_WITH_DAY } from '../../../../config/constants/dateFormats';
import { SCREEN_HORIZONTAL_PADDING } from '../../../../config/constants/layout';
import { EARLY_MORNING_CUTOFF, EStoreStatus } from '../../../../config/constants/time';
import { BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION } from '../../../../config/features/hours';
import { useTimeDependentValue } from '../../../../hooks/time/useTimeDependentValue';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { centred } from '../../../../theme/textStyle';
import { getNextWeekDayIfTodayIs24Hrs, getSelectedDateFormattedString } from '../../../../utils/hours/chosenTime';
import { dateNumberOf, inTimeZone } from '../../../../utils/hours/zonedTime';
import { checkoutStyles } from '../../checkoutStyles';
import type { CheckoutTime } from '../useCheckoutTime';
import { DraggableSheet } from './DraggableSheet';
import type { ClosedDayTimes } from './dayLists';
import type { Schedule } from './scheduleRules';
import { TimeSelection } from './TimeSelection';
import { useScheduleChoice } from './useScheduleChoice';

/** Tells the customer to select the next day for times after midnight. */
function EarlyMorningHint({ date, schedule: { days, zone } }: { date: string; schedule: Schedule }) {
  // The store's opening hours decide whether the chosen day is open for 24 hours, and the last day
  // of the schedule goes along with them.
  const store = useAppSelector(select.user.store);
  const next = getNextWeekDayIfTodayIs24Hrs(store, date, zone, days.at(-1)?.date);
  // On 24-hour days, the list of times ends at midnight. Other days can list times after midnight.
  if (!next.isSelectedDateIs24hrs || !next.isNextDayIsAvailable) return null;
  // The next day may have no early morning times, for example on a holiday.
  const firstTime = days[days.findIndex((day) => day.date === date) + 1]?.times[0];
  // On the last day of the list there is no next entry, so `firstTime` is undefined and no hint
  // appears. Looking at `times[0]` alone relies on the times being in ascending order.
  if (!firstTime || inTimeZone(firstTime, zone).hour >= EARLY_MORNING_CUTOFF) return null;

  return (
    <View style={[checkoutStyles.notice, styles.hint]}>
      <ParagraphSmall textAlign="center" testID="Select next day early morning label">
        {t('checkout.earlyMorningHrsLabel', { day: next.nextWeekDay })}
      </ParagraphSmall>
    </View>
  );
}

type DateProps = {
  title: string;
  schedule: Schedule;
  chosen?: ClosedDayTimes;
  onChoose: (day: ClosedDayTimes) => void;
};

/**
 * Does not hold the choice itself. `title` names the radio group for screen readers and is the
 * same text as the heading above the strip.
 */
function DateSelection({ title, schedule: { days, zone }, chosen, onChoose }: DateProps) {
  // Compares calendar dates in the schedule's zone. A sheet that stays open past midnight needs a
  // new value here, or yesterday's card would still say today.
  const today = useTimeDependentValue(() => dateNumberOf(inTimeZone(Date.now(), zone)));
  // Nobix hides days without times. Other brands keep them, so a closed day appears as closed, and
  // a day whose times have run out still has its card.
  const listed = isBrandIn(BRAND_IDS.Nobix) ? days.filter(({ times }) => times.length > 0) : days;

  return (
    <ScrollView
      {...scrollToFocusedProps}
      horizontal
      role="radiogroup"
      aria-label={title}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.days}
    >
      {listed.map((day) => {
        // `day.date` is an instant, so its calendar date depends on the zone in which it is read.
        // In the device's zone it could be the day before or after.
        const date = inTimeZone(day.date, zone);
        // An empty list of times does not make a day closed. Only `storeClosed` replaces the date
        // with the closed status and turns `featureFlag` off.
        const option = {
          title: dateNumberOf(date) === today ? t('common.today') : date.toFormat(DAY_FORMAT),
          description: day.storeClosed ? EStoreStatus.CLOSED_NOW : date.toFormat(MONTH_WITH_DAY),
          featureFlag: !day.storeClosed,
        };
        // Compared by identity: `chosen` has to be one of the objects in `schedule.days`, because
        // an equal copy would leave every card unmarked.
        return (
          <OptionItem
            key={day.date}
            option={option}
            isActive={day === chosen}
            showRadioButton={false}
            handleSelect={() => onChoose(day)}
            styles={cardStyles}
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * The chosen card has one unit less vertical padding than the others, 11 instead of 12, to make up
 * for part of its border of 2.
 */
const cardStyles = StyleSheet.create({
  optionItem: { minWidth: 104, paddingVertical: 12 },
  active: { borderWidth: 2, paddingVertical: 11, paddingHorizontal: 9 },
  descriptionContainer: { width: 'auto' },
  title: centred,
  description: centred,
});

/**
 * `onConfirm` receives the start of the slot as text, not the whole range. `isDelivery` changes
 * only the wording here.
 */
type Props = { time: CheckoutTime; isDelivery: boolean; onConfirm: (slot: string) => void; onDismiss: () => void };

export function ScheduleForLaterModal({ time, isDelivery, onConfirm, onDismiss }: Props) {
  // This callback closes the sheet and then shows a toast that there are no later times. Without
  // the toast, the sheet would disappear with no reason given.
  const { schedule, day, slots, slot, isUnavailable, chooseDay, chooseSlot } = useScheduleChoice(time, () => {
    onDismiss();
    showToast(t('checkout.noLaterTimes'), EToastTypes.INFO);
  });
  const { zone, slotMinutes } = schedule;

  // Each title is used twice, as the visible heading and as the accessible name of the radio group
  // below it.
  const dayTitle = isDelivery ? t('checkout.selectDeliveryDate') : t('checkout.selectPickupDate');
  const timeTitle = isDelivery ? t('checkout.selectDeliveryTime').trim() : t('checkout.selectPickupTime');

  // The key on `TimeSelection` mounts a new list for each day, so the rows rendered first are
  // again the first ones of that day. The footer has room for one message: if the day has no
  // slots, that text wins over the one for an unavailable slot. The early morning hint needs a
  // chosen day and is left out for brands whose slots are calculated in the app. Confirm is
  // disabled without a slot, and its handler checks again because `slot` can be undefined.
  return (
    <DraggableSheet testID="ScheduleForLater" title={t('checkout.scheduleForLater')} onDismiss={onDismiss}>
      {/* Days and times scroll together, because a low window would otherwise leave no room for the times. */}
      <ScrollView style={styles.choices}>
        <HeaderThree role="heading" style={styles.heading}>
          {dayTitle}
        </HeaderThree>
        <DateSelection title={dayTitle} schedule={schedule} chosen={day} onChoose={chooseDay} />

        <HeaderThree role="heading" style={styles.heading}>
          {timeTitle}
        </HeaderThree>
        <TimeSelection
          key={day?.date}
          title={timeTitle}
          schedule={schedule}
          date={day?.date ?? ''}
          slots={slots}
          chosen={slot}
          onChoose={chooseSlot}
        />
        {day && !isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION) ? (
          <EarlyMorningHint date={day.date} schedule={schedule} />
        ) : null}
      </ScrollView>

      <View style={styles.footer}>
        {isUnavailable || slots.length === 0 ? (
          <ParagraphSmallStrong role="alert" color="error.main" textAlign="center">
            {slots.length === 0 ? t('checkout.noTimesThatDay') : t('checkout.timeslotUnavailable')}
          </ParagraphSmallStrong>
        ) : null}
        {slot ? (
          <View accessible style={styles.summary}>
            <ParagraphSmallStrong>{`${isDelivery ? t('checkout.deliveryTime') : t('checkout.pickupTime')}:`}</ParagraphSmallStrong>
            <ParagraphSmall>{getSelectedDateFormattedString(slot, zone, slotMinutes)}</ParagraphSmall>
          </View>
        ) : null}
        <PrimaryButton
          text={t('common.confirm')}
          testID="Confirm"
          numberOfLines={1}
          isDisabled={!slot}
          onPress={() => slot && onConfirm(slot)}
        />
      </View>
    </DraggableSheet>
  );
}

/**
 * `choices` takes all the height that the footer leaves, so Confirm stays in view while days and
 * times scroll. `strip` may neither grow nor shrink, which keeps the row of days at the height of
 * its cards.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 6, marginBottom: 12, marginHorizontal: SCREEN_HORIZONTAL_PADDING, textAlign: 'left' },
  // On a narrow screen, the chosen time moves below its label, instead of breaking in the middle.
  summary: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 3 },
  choices: { flex: 1 },
  hint: { marginHorizontal: SCREEN_HORIZONTAL_PADDING },
  footer: { gap: 12, padding: SCREEN_HORIZONTAL_PADDING },
  strip: { flexGrow: 0, flexShrink: 0 },
  days: { gap: 10, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
});
