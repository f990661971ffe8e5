import type { StoreHours } from '@corvane/core/domain';

export const DAYS_OF_WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Hours as "HH:mm-HH:mm", such as opening hours. The second entry is for Friday and Saturday, if they differ. */
export type Hours = [usual: string, weekend?: string];

/** Converts hours to the back end's format, with one entry for each day in `days`. */
export function weekHours([usual, weekend = usual]: Hours, days = DAYS_OF_WEEK): StoreHours[] {
  return days.map((dayOfWeek) => {
    const [openTime, closeTime] = (['Friday', 'Saturday'].includes(dayOfWeek) ? weekend : usual).split('-');
    return { dayOfWeek, openTime, closeTime, isTwentyFourHourService: openTime === closeTime };
  });
}
