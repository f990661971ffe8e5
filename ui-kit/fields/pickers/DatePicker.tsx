import DateTimePicker from '@react-native-community/datetimepicker';
import { useEventCallback } from '../../hooks/useEventCallback';
import { useCloseWhenCovered } from '../../modals/useCloseWhenCovered';
import type { DatePickerProps } from './DatePickerProps';

/** Android's date dialog. */
export function DatePicker({ date, minimumDate, maximumDate, timezone, onConfirm, onCancel }: DatePickerProps) {
  // Always pass the same handler, because a new one would reset the dialog to its initial date.
  const handleValueChange = useEventCallback((_event: unknown, picked: Date) => onConfirm(picked));
  const handleDismiss = useEventCallback(onCancel);
  useCloseWhenCovered(onCancel);

  return (
    <DateTimePicker
      testID="datePicker"
      mode="date"
      value={date}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      timeZoneName={timezone}
      onValueChange={handleValueChange}
      onDismiss={handleDismiss}
    />
  );
}
