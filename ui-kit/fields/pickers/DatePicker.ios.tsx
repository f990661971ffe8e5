import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useColor } from '../../theme/themeHooks';
import type { DatePickerProps } from './DatePickerProps';
import { PickerSheet } from './PickerSheet';

/** A calendar, because "Confirm" would return the old date while the iPhone's wheel still turns. */
export function DatePicker({ title, date, minimumDate, maximumDate, timezone, onConfirm, onCancel }: DatePickerProps) {
  const [picked, setPicked] = useState(date);

  return (
    <PickerSheet title={title} onCancel={onCancel} onConfirm={() => onConfirm(picked)}>
      {/* A month with six weeks doesn't fit on the smallest phones. */}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ alignItems: 'center' }}>
        <DateTimePicker
          testID="datePicker"
          mode="date"
          display="inline"
          themeVariant="light"
          accentColor={useColor('common.black')}
          value={picked}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          timeZoneName={timezone}
          onValueChange={(_event, next) => setPicked(next)}
        />
      </ScrollView>
    </PickerSheet>
  );
}
