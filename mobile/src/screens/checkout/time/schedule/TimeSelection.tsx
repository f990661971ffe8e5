/*
 * Lists the slots of one day as radio rows. A slot is only the text of its start time: each row
 * reads it in the schedule's zone and works out the end from `slotMinutes`. The choice stays with
 * the parent, which passes in `chosen` and gets the pressed slot back.
 */
import { OptionItem, useFirstFew } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { DAY_DATE_MONTH } from '../../../../config/constants/dateFormats';
import { SCREEN_HORIZONTAL_PADDING } from '../../../../config/constants/layout';
import { EARLY_MORNING_CUTOFF, TIME_FORMAT } from '../../../../config/constants/time';
import { t } from '../../../../locales/t';
import { dateNumberOf, inTimeZone } from '../../../../utils/hours/zonedTime';
import type { Schedule } from './scheduleRules';

/** The rows to render first. A phone shows approximately this many rows at once. */
const ROWS_IN_SIGHT = 6;

type Shared = { schedule: Schedule; date: string; onChoose: (slot: string) => void };

function TimeItem({ slot, isChosen, schedule, date, onChoose }: Shared & { slot: string; isChosen: boolean }) {
  const start = inTimeZone(slot, schedule.zone);
  // With 15 minutes, a slot at 12:30 PM reads as 12:30 PM to 12:45 PM.
  const end = start.plus({ minutes: schedule.slotMinutes });
  // A late evening's list can contain times of the next date. Under Friday, a slot at 1:30 AM gets
  // Saturday's date in brackets. Under Saturday, the same slot gets the early morning text
  // instead.
  const isAfterMidnight = dateNumberOf(start) !== dateNumberOf(inTimeZone(date, schedule.zone));
  const earlyHint = start.hour < EARLY_MORNING_CUTOFF ? t('checkout.earlyMorning') : undefined;
  const option = {
    title: `${start.toFormat(TIME_FORMAT)} - ${end.toFormat(TIME_FORMAT)}`,
    description: isAfterMidnight ? `(${start.toFormat(DAY_DATE_MONTH)})` : earlyHint,
  };

  return <OptionItem option={option} isActive={isChosen} handleSelect={() => onChoose(slot)} styles={rowStyles} />;
}

type Props = Shared & { title: string; slots: string[]; chosen?: string };

export function TimeSelection({ title, slots, chosen, ...shared }: Props) {
  // The slot itself is the row's key and is compared as text with `chosen`, so a day must not
  // contain the same slot twice.
  const renderedSlots = useFirstFew(slots, ROWS_IN_SIGHT);
  return (
    <View role="radiogroup" aria-label={title} style={styles.list}>
      {renderedSlots.map((slot) => (
        <TimeItem key={slot} {...shared} slot={slot} isChosen={slot === chosen} />
      ))}
    </View>
  );
}

const rowStyles = StyleSheet.create({
  optionItem: { minHeight: 60, marginBottom: 10, paddingVertical: 6, paddingHorizontal: 14 },
  title: { marginBottom: 0, textTransform: 'none' },
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
});
