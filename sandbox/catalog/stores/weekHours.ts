import type { StoreHours } from '@corvane/core/domain';

export const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** "HH:mm-HH:mm" for Sunday to Thursday and, where they differ, for Friday and Saturday. */
export type Hours = [usual: string, weekend?: string];

export function weekHours([usual, weekend = usual]: Hours, days = WEEKDAYS): StoreHours[] {
  return days.map((dayOfWeek) => {
    const [openTime, closeTime] = (['Friday', 'Saturday'].includes(dayOfWeek) ? weekend : usual).split('-');
    return { dayOfWeek, openTime, closeTime, isTwentyFourHourService: openTime === closeTime };
  });
}
