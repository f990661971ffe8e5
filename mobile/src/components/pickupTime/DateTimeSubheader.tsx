import { useDatesBoundaries } from '@corvane/core';
import { Divider, LARGEST_SCALE_IN_SMALL_SPACES, LargestTextScale, PickupDate, Text } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { timeFormat } from '../../config/constants/time';
import { useChooseTime } from '../../hooks/time/useChooseTime';
import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { useTimeslots } from '../../hooks/time/useTimeslots';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { theme } from '../../theme/navigationTheme';
import { UnderlinedButton } from '../../theme/shared/appButtons';
import { font, size, underlined, upper } from '../../theme/textStyle';
import { PickupTime } from './PickupTime';

const { header, headerBorder, tint } = theme.light.colors;

const Dot = () => (
  <Text aria-hidden style={styles.dot}>
    •
  </Text>
);

export function DateTimeSubheader({
  orderType,
  onOrderTypePress,
}: {
  orderType: string;
  onOrderTypePress: () => void;
}) {
  const { timeslots, times, timezone } = useTimeslots();
  const { minimumDate, maximumDate } = useDatesBoundaries(times);
  const time = useTimeDependentSelector(select.checkout.fulfillmentTime);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const { chooseTime, chooseDay } = useChooseTime();

  return (
    <View style={styles.line}>
      <Divider color={headerBorder} />
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        <View style={styles.row}>
          <UnderlinedButton
            text={orderType}
            style={styles.field}
            textStyle={styles.text}
            onPress={() => onOrderTypePress()}
          />
          <Dot />
          <PickupDate
            label=""
            accessibilityLabel={t('checkout.pickDate')}
            defaultValue=""
            value={time}
            dateFormat="dddd M/DD"
            timezone={timezone}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            isDisabled={!minimumDate || !maximumDate}
            styles={{ container: styles.field, text: styles.text, disabledContainer: styles.field }}
            onDateSelect={(date) => chooseDay(date.toISOString())}
          />
          <Dot />
          <PickupTime
            shouldHideLabel
            pickupTimeText={isDelivery ? t('checkout.deliveryTime') : t('checkout.pickupTime')}
            time={time}
            timeslots={timeslots}
            timeFormat={timeFormat}
            timezone={timezone}
            style={{ container: styles.field, text: styles.text }}
            onSelectTime={chooseTime}
          />
        </View>
      </LargestTextScale>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { backgroundColor: header },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  field: {
    height: 40,
    justifyContent: 'center',
    paddingLeft: 10,
    paddingRight: 10,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  text: { ...font('link'), ...size(13, 18), ...upper, ...underlined, color: tint },
  dot: { color: tint },
});
