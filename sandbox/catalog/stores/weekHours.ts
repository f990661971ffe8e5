import type { StoreHours } from '@corvane/core/domain';

export const DAYS_OF_WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Hours as "HH:mm-HH:mm", such as opening hours. The second entry is for Friday and Saturday, if they differ. */
export type Hours = [usual: string, weekend?: string];

/** Returns the hours of each day in `days`, by default of the whole week, in the back end's format. */
export function weekHours([usual, weekend = usual]: Hours, days = DAYS_OF_WEEK): StoreHours[] {
  return days.map((dayOfWeek) => {
    const [openTime, closeTime] = (['Friday', 'Saturday'].includes(dayOfWeek) ? weekend : usual).split('-');
    return { dayOfWeek, openTime, closeTime, isTwentyFourHourService: openTime === closeTime };
  });
}
