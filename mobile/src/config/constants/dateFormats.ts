// Patterns for Luxon's `toFormat` and `fromFormat`.

/** Such as "2026-06-05", for requests and keys. Not for texts that customers read. */
export const DATE_FORMAT = 'yyyy-MM-dd';
export const DAY_FORMAT = 'EEEE';
/** Such as "06/05" for June 5. */
export const MONTH_WITH_DAY = 'MM/dd';
/** Despite its name, the month comes first: "Monday 06/05" is June 5. */
export const DAY_DATE_MONTH = 'EEEE MM/dd';
export const DATE_FORMAT_FULL_MONTH_NAME = 'MMMM';
/** Such as "June 5, 2026". */
export const DATE_FORMAT_WITH_FULL_MONTH_NAME = 'MMMM d, yyyy';
/** Such as "June 05, 2026". The day always has two digits. */
export const DATE_FORMAT_WITH_FULL_MONTH_NAME_AND_DATE = 'MMMM dd, yyyy';
/** Such as "Jun. 05, 2026". */
export const DATE_FORMAT_WITH_DOT_IN_MONTH = 'MMM. dd, yyyy';
/** Such as "Jun. 05". */
export const DATE_FORMAT_WITH_DOT_IN_MONTH_WITHOUT_YEAR = 'MMM. dd';
/** Such as "Jun 05, 2026". */
export const DATE_FORMAT_WITHOUT_DOT_IN_MONTH = 'MMM dd, yyyy';
