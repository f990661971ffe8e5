/** A date picker is open as long as it is rendered. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  /** Don't rely on the time of day, which some platforms change. */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
