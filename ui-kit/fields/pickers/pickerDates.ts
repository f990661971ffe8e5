import { DateTime } from 'luxon';

const EARLIEST_DATE = new Date(1904, 0, 1);

interface DateField {
  value?: string;
  timezone?: string;
  minimumDate?: Date;
  maximumDate?: Date;
}

/** "05-17", "5/17/1990": month, day and year with any separator; without a year, this year. */
function readMonthDayYear(text: string, now: Date): DateTime | undefined {
  const [month, day, year = now.getFullYear()] = text.match(/\d+/g)?.map(Number) ?? [];
  return day === undefined ? undefined : DateTime.fromObject({ year, month, day });
}

/** The bounds of a picker that opens at `now`, and the date within them at which it starts. */
export function pickerDates({ value = '', timezone, ...bounds }: DateField, now: Date) {
  const { minimumDate = EARLIEST_DATE, maximumDate = now } = bounds;
  const read = timezone ? DateTime.fromISO(value, { zone: timezone }) : readMonthDayYear(value, now);
  const start = read?.isValid ? read.toMillis() : now.getTime();
  const date = new Date(Math.max(minimumDate.getTime(), Math.min(start, maximumDate.getTime())));
  return { date, minimumDate, maximumDate };
}
