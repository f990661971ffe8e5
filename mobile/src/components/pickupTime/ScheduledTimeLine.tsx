import { ASAP, isDateValid, setFulfillmentTimeAction } from '@corvane/core';
import { Divider, LARGEST_SCALE_IN_SMALL_SPACES, LargestTextScale, Text } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { TIME_FORMAT } from '../../config/constants/time';
import { useTimeDependentSelector, useTimeDependentValue } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { theme } from '../../theme/navigationTheme';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { font, size, underlined } from '../../theme/textStyle';
import { dateNumberOf, inTimeZone } from '../../utils/hours/zonedTime';

const { header, headerBorder, tint } = theme.light.colors;

/** For example, "Today 12:30 PM" or "Thursday 6/11 12:30 PM". */
function dayAndTime(time: string, zone: string): string {
  const start = inTimeZone(time, zone);
  const isToday = dateNumberOf(start) === dateNumberOf(inTimeZone(Date.now(), zone));
  return `${isToday ? t('common.today') : start.toFormat('EEEE M/d')} ${start.toFormat(TIME_FORMAT)}`;
}

/** Customers must see the scheduled time, because it decides which products are available. */
export function ScheduledTimeLine() {
  const dispatch = useAppDispatch();
  const { time, status, asapTime } = useTimeDependentSelector(select.checkout.orderTime);
  const zone = useAppSelector(select.checkout.timeslotZone);
  const shownTime = useTimeDependentValue(() => (isDateValid(time) ? dayAndTime(time, zone) : ''));
  if (status !== 'scheduled') return null;

  return (
    <View style={styles.line}>
      <Divider color={headerBorder} />
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        <View style={styles.row}>
          <Text style={styles.text}>{t('navigation.orderIsFor', { time: shownTime })}</Text>
          {asapTime ? (
            <UnderlinedButton
              text={t('navigation.changeToAsap')}
              style={styles.button}
              textStyle={[styles.text, underlined]}
              onPress={() => dispatch(setFulfillmentTimeAction(ASAP))}
            />
          ) : null}
        </View>
      </LargestTextScale>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { backgroundColor: header },
  row: { minHeight: 40, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  button: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  text: { ...font('link'), ...size(13, 18), color: tint },
});
