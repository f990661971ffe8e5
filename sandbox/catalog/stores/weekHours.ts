import type { StoreHours } from '@corvane/core/domain';

export const DAYS_OF_WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** Such as "10:00-22:00". The second entry is for Friday and Saturday, if they differ. */
export type Hours = [usual: string, weekend?: string];

/** In the back end's format, by default for the whole week. */
export function weekHours([usual, weekend = usual]: Hours, days = DAYS_OF_WEEK): StoreHours[] {
  return days.map((dayOfWeek) => {
    const [openTime, closeTime] = (['Friday', 'Saturday'].includes(dayOfWeek) ? weekend : usual).split('-');
    return { dayOfWeek, openTime, closeTime, isTwentyFourHourService: openTime === closeTime };
  });
}
