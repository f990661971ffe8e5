/** The props of a date picker. It is open while it is rendered. The picked date keeps the time of day of `date`. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
