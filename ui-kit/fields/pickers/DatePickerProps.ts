/**
 * The props of a date picker. The picker is open as long as it is rendered. The picked date keeps the time of day of
 * `date`, if the allowed range permits it.
 */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
