/** The props of a date picker, which is open as long as it is rendered. */
export interface DatePickerProps {
  title?: string;
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  timezone?: string;
  /**
   * Called with the picked day, usually at the same time of day as `date`. Don't rely on the time: some platforms
   * change it.
   */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
