import DateTimePicker from '@react-native-community/datetimepicker';
import { useEventCallback } from '../../hooks/useEventCallback';
import { useCloseWhenCovered } from '../../modals/useCloseWhenCovered';
import type { DatePickerProps } from './DatePickerProps';

/** Android's date dialog. iPhones use DatePicker.ios.tsx, and browsers use DatePicker.web.tsx. */
export function DatePicker({ date, minimumDate, maximumDate, timezone, onConfirm, onCancel }: DatePickerProps) {
  // Always pass the same handlers, because the dialog returns to its initial date when it gets a new handler.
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
