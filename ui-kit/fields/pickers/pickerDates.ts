import { DateTime } from 'luxon';

const EARLIEST_DATE = new Date(1904, 0, 1);

interface DateField {
  value?: string;
  timezone?: string;
  minimumDate?: Date;
  maximumDate?: Date;
}

/**
 * Parses "05-17" or "5/17/1990", with any separator. The year defaults to this one, or for 29 February to the latest
 * leap year.
 */
function readMonthDayYear(text: string, now: Date): DateTime | undefined {
  const [month, day, year] = text.match(/\d+/g)?.map(Number) ?? [];
  const thisYear = now.getFullYear();
  const isLeapDay = month === 2 && day === 29;
  const defaultYear = isLeapDay ? thisYear - (thisYear % 4) : thisYear;
  return day === undefined ? undefined : DateTime.fromObject({ year: year ?? defaultYear, month, day });
}

/** Returns a picker's initial, earliest and latest date. */
export function pickerDates({ value = '', timezone, ...bounds }: DateField, now: Date) {
  const { minimumDate = EARLIEST_DATE, maximumDate = now } = bounds;
  const read = timezone ? DateTime.fromISO(value, { zone: timezone }) : readMonthDayYear(value, now);
  const start = read?.isValid ? read.toMillis() : now.getTime();
  const date = new Date(Math.max(minimumDate.getTime(), Math.min(start, maximumDate.getTime())));
  return { date, minimumDate, maximumDate };
}
