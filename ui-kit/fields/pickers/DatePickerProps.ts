/** A date picker is open for as long as it is drawn. The picked date keeps the time of day of `date`. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
