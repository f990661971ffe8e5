/** The props of a date picker, which is open as long as it is rendered. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  /** Called with the picked day. If possible, the time of day is the same as in `date`. */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
