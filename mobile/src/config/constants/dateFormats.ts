// Patterns for Luxon's `toFormat` and `fromFormat`.
export const DATE_FORMAT = 'yyyy-MM-dd';
/** Unused. Only `config/index.ts` exports it. @public */
export const DATE_TIME_FORMAT = 'yyyy-MM-dd HH:mm:ss';
export const DAY_FORMAT = 'EEEE';
export const MONTH_WITH_DAY = 'MM/dd';
export const DAY_DATE_MONTH = 'EEEE MM/dd';
export const DATE_FORMAT_FULL_MONTH_NAME = 'MMMM';
export const DATE_FORMAT_WITH_FULL_MONTH_NAME = 'MMMM d, yyyy';
export const DATE_FORMAT_WITH_FULL_MONTH_NAME_AND_DATE = 'MMMM dd, yyyy';
export const DATE_FORMAT_WITH_DOT_IN_MONTH = 'MMM. dd, yyyy';
export const DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR = 'MMM. dd';
export const DATE_FORMAT_WITHOUT_DOT_IN_MONTH = 'MMM dd, yyyy';

/** Luxon's name of the unit for comparing dates and calculating with them. @public */
export const DAY = 'day';
