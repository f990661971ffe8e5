/*
 * Renders the horizontal strip of day cards for a scheduled order. It keeps no choice of its own:
 * the parent passes in `chosen` and hears of a press through `onChoose`. Labels and the comparison
 * with today use the schedule's zone instead of the device's.
 */
import { OptionItem } from '@corvane/ui-kit';
import { ScrollView, StyleSheet } from 'react-native';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { DAY_FORMAT, MONTH_WITH_DAY } from '../../../../config/constants/dateFormats';
import { SCREEN_HORIZONTAL_PADDING } from '../../../../config/constants/layout';
import { EStoreStatus } from '../../../../config/constants/time';
import { useAsTimePasses } from '../../../../hooks/time/useAsTimePasses';
import { t } from '../../../../locales/t';
import { centred } from '../../../../theme/textStyle';
import { dateOf, timeIn } from '../../../../utils/hours/zonedTime';
import type { ClosedDayTimes } from './dayLists';
import type { Schedule } from './scheduleRules';

type Props = { schedule: Schedule; chosen?: ClosedDayTimes; onChoose: (day: ClosedDayTimes) => void };

export function DateSelection({ schedule: { days, zone }, chosen, onChoose }: Props) {
  // At 23:30 in Chicago, a phone in New York already shows the next date, but the card for the
  // Chicago date must still say today.
  const today = useAsTimePasses(() => dateOf(timeIn(Date.now(), zone)));
  const listed = isBrandIn(BRAND_IDS.Nobix) ? days.filter(({ times }) => times.length > 1) : days;

  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.days}
    >
      {listed.map((day) => {
        const date = timeIn(day.date, zone);
        // A closed day shows its status in place of the date. A day that is open but has no times
        // left has `storeClosed` false, so it keeps its date.
        const option = {
          title: dateOf(date) === today ? t('common.today') : date.toFormat(DAY_FORMAT),
          description: day.storeClosed ? EStoreStatus.CLOSED_NOW : date.toFormat(MONTH_WITH_DAY),
          featureFlag: !day.storeClosed,
        };
        // The chosen card is found by identity, so `chosen` must be an object out of `days`. An
        // equal copy would mark no card.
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
 * The chosen card's vertical padding is 11 instead of 12, which makes up for one unit of its
 * thicker border.
 */
const cardStyles = StyleSheet.create({
  optionItem: { minWidth: 104, paddingVertical: 12 },
  active: { borderWidth: 2, paddingVertical: 11, paddingHorizontal: 9 },
  descriptionContainer: { width: 'auto' },
  title: centred,
  description: centred,
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  days: { gap: 10, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
});
