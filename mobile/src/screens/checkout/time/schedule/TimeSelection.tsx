import { OptionItem } from '@corvane/ui-kit';
import { FlatList, StyleSheet } from 'react-native';
import { DAY_DATE_MONTH } from '../../../../config/constants/dateFormats';
import { SCREEN_HORIZONTAL_PADDING } from '../../../../config/constants/layout';
import { EARLY_MORNING_CUTOFF, TIME_FORMAT } from '../../../../config/constants/time';
import { t } from '../../../../locales/t';
import { dateOf, timeIn } from '../../../../utils/hours/zonedTime';
import type { Schedule } from './scheduleRules';

const ROW_PITCH = 70;
const ROW_GAP = 10;
/** No phone shows more. */
const ROWS_IN_SIGHT = 6;

type Shared = { schedule: Schedule; date: string; onChoose: (slot: string) => void };

function TimeItem({ slot, isChosen, schedule, date, onChoose }: Shared & { slot: string; isChosen: boolean }) {
  const start = timeIn(slot, schedule.zone);
  const end = start.plus({ minutes: schedule.slotMinutes });
  const isAfterMidnight = dateOf(start) !== dateOf(timeIn(date, schedule.zone));
  const earlyHint = start.hour < EARLY_MORNING_CUTOFF ? t('checkout.earlyMorning') : undefined;
  const option = {
    title: `${start.toFormat(TIME_FORMAT)} - ${end.toFormat(TIME_FORMAT)}`,
    description: isAfterMidnight ? `(${start.toFormat(DAY_DATE_MONTH)})` : earlyHint,
  };

  return <OptionItem option={option} isActive={isChosen} handleSelect={() => onChoose(slot)} styles={rowStyles} />;
}

export function TimeSelection({ slots, chosen, ...shared }: Shared & { slots: string[]; chosen?: string }) {
  return (
    <FlatList
      role="radiogroup"
      data={slots}
      extraData={chosen}
      keyExtractor={(slot) => slot}
      renderItem={({ item }) => <TimeItem {...shared} slot={item} isChosen={item === chosen} />}
      getItemLayout={(_, index) => ({ length: ROW_PITCH, offset: ROW_PITCH * index, index })}
      initialNumToRender={ROWS_IN_SIGHT}
      maxToRenderPerBatch={5}
      windowSize={5}
      removeClippedSubviews
      style={styles.list}
    />
  );
}

const rowStyles = StyleSheet.create({
  optionItem: { height: ROW_PITCH - ROW_GAP, marginBottom: ROW_GAP, paddingVertical: 0, paddingHorizontal: 14 },
  title: { marginBottom: 0, textTransform: 'none' },
});

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
});
