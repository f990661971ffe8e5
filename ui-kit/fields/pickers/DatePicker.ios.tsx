import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { useColor } from '../../theme/themeHooks';
import type { DatePickerProps } from './DatePickerProps';
import { PickerSheet } from './PickerSheet';

export function DatePicker({ title, date, minimumDate, maximumDate, timezone, onConfirm, onCancel }: DatePickerProps) {
  const [picked, setPicked] = useState(date);

  return (
    <PickerSheet title={title} onCancel={onCancel} onConfirm={() => onConfirm(picked)}>
      <DateTimePicker
        testID="datePicker"
        mode="date"
        display="spinner"
        themeVariant="light"
        textColor={useColor('common.black')}
        value={picked}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        timeZoneName={timezone}
        onValueChange={(_event, next) => setPicked(next)}
        style={{ alignSelf: 'center' }}
      />
    </PickerSheet>
  );
}
