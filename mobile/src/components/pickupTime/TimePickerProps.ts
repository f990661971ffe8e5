/** A picker is open for as long as it is drawn. */
export type TimePickerProps = {
  title?: string;
  entries: { value: string; label: string }[];
  /** The value of the entry that is chosen now. It need not be among the entries. */
  chosen: string;
  onChoose: (value: string) => void;
  onCancel: () => void;
};
