import { getNextWeekDayIfTodayIs24Hrs, updatedSelectedDateTime } from './chosenTime';
import { getExceptionDates, getExceptionDateTime } from './closures';
import { applyHolidaysAndExceptions, formDates } from './daySchedule';
import { getStoreOperationalHrs } from './holidays';
import { checkHolidayHourTimings, getHolidayHourCloseTime, getHolidayHourOpenTime } from './holidayTimings';
import * as openRules from './isStoreOpen';
import * as openingTimes from './openingTimes';
import {
  getTimeZoneOpenCloseTime,
  incrementStoreCloseDayIfStoreOpenGreater,
  isOpenAtThatMoment,
} from './openingWindow';
import * as orderAhead from './orderAhead';
import { getStoreWithMinimalLocationHours } from './orderAheadHours';
import { addOAClosingThreshold, addOAOpeningThreshold } from './orderAheadThresholds';
import { getStoreWithOALocationHours, getStoreWithStoreLocationHours } from './serviceHours';
import { showInformativeImageInStoreStatus } from './statusLine';
import { is24HoursStore, isStoreClosingSoon } from './timeOfDay';
import * as timeSlots from './timeSlots';
import { getCurrentDateInString, getMomentInTimeZone, getTodayDayOfWeek, isDateTomorrow } from './zonedTime';

/**
 * Functions about a store's hours, such as `storeTimeHandler.isHappyHour(store)`. Unused functions are kept as public
 * exports of `utils/index.ts`.
 */
export const storeTimeHandler = {
  ...openRules,
  ...openingTimes,
  ...orderAhead,
  ...timeSlots,
  addOAClosingThreshold,
  addOAOpeningThreshold,
  applyHolidaysAndExceptions,
  checkHolidayHourTimings,
  formDates,
  getCurrentDateInString,
  getExceptionDates,
  getExceptionDateTime,
  getHolidayHourCloseTime,
  getHolidayHourOpenTime,
  getMomentInTimeZone,
  getNextWeekDayIfTodayIs24Hrs,
  getStoreOperationalHrs,
  getStoreWithMinimalLocationHours,
  getStoreWithOALocationHours,
  getStoreWithStoreLocationHours,
  getTimeZoneOpenCloseTime,
  getTodayDayOfWeek,
  incrementStoreCloseDayIfStoreOpenGreater,
  is24HoursStore,
  isDateTomorrow,
  isOpenAtThatMoment,
  isStoreClosingSoon,
  showInformativeImageInStoreStatus,
  updatedSelectedDateTime,
};
