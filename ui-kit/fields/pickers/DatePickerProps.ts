/** The props of a date picker, which is open as long as it is rendered. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  /**
   * Called with the picked day and the time of day from `date`. On the first and last allowed day, the time can differ.
   */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
