import { getNextWeekDayIfTodayIs24Hrs, updatedSelectedDateTime } from './chosenTime';
import { getExceptionDates, getExceptionDateTime } from './closures';
import { applyHolidaysAndExceptions, formDates } from './daySchedule';
import {
  checkHolidayHourTimings,
  getHolidayHourCloseTime,
  getHolidayHourOpenTime,
  getStoreOperationalHrs,
} from './holidays';
import {
  is24hours,
  isClosingWithinShiftedMinutes,
  isHappyHour,
  isPickupAvailable,
  isStoreClosed,
  isStoreOpen,
  isStoreOpenToday,
  shouldShowClosingSoonFor24hrOpenStore,
} from './isStoreOpen';
import {
  checkIfStoreHasLocationHours,
  getClosingTime,
  getNextAvailableOpeningTime,
  getOpeningTime,
  getOpeningTimeForDay,
  getStoreOpenCloseMoment,
  getStoreOpenMoment,
} from './openingTimes';
import {
  getTimeZoneOpenCloseTime,
  incrementStoreCloseDayIfStoreOpenGreater,
  isOpenAtThatMoment,
} from './openingWindow';
import {
  getOAClosingTime,
  getOAOpeningTime,
  isLocalTimeWithinOAMargins,
  isOAClosedForTheDay,
  isOAClosingWithinShiftedMinutes,
  isOrderAheadOpen,
  isOrderingUnavailableDueWorkingHours,
} from './orderAhead';
import { getStoreWithMinimalLocationHours } from './orderAheadHours';
import { addOAClosingThreshold, addOAOpeningThreshold } from './orderAheadThresholds';
import { getStoreWithOALocationHours, getStoreWithStoreLocationHours } from './serviceHours';
import { showInformativeImageInStoreStatus } from './statusLine';
import { is24HoursStore, isStoreClosingSoon } from './timeOfDay';
import { getAsapISOTimeString, getCombinedTimeDataMoments, getTimeIntervals, isStartTimeExpired } from './timeSlots';
import { getCurrentDateInString, getMomentInTimeZone, getTodayDayOfWeek, isDateTomorrow } from './zonedTime';

/** Every question about a store's hours, answered in its own zone. Without an instant, a rule judges the present. */
export const storeTimeHandler = {
  addOAClosingThreshold,
  addOAOpeningThreshold,
  applyHolidaysAndExceptions,
  checkHolidayHourTimings,
  checkIfStoreHasLocationHours,
  formDates,
  getAsapISOTimeString,
  getClosingTime,
  getCombinedTimeDataMoments,
  getCurrentDateInString,
  getExceptionDates,
  getExceptionDateTime,
  getHolidayHourCloseTime,
  getHolidayHourOpenTime,
  getMomentInTimeZone,
  getNextAvailableOpeningTime,
  getNextWeekDayIfTodayIs24Hrs,
  getOAClosingTime,
  getOAOpeningTime,
  getOpeningTime,
  getOpeningTimeForDay,
  getStoreOpenCloseMoment,
  getStoreOpenMoment,
  getStoreOperationalHrs,
  getStoreWithMinimalLocationHours,
  getStoreWithOALocationHours,
  getStoreWithStoreLocationHours,
  getTimeIntervals,
  getTimeZoneOpenCloseTime,
  getTodayDayOfWeek,
  incrementStoreCloseDayIfStoreOpenGreater,
  is24hours,
  is24HoursStore,
  isClosingWithinShiftedMinutes,
  isDateTomorrow,
  isHappyHour,
  isLocalTimeWithinOAMargins,
  isOAClosedForTheDay,
  isOAClosingWithinShiftedMinutes,
  isOpenAtThatMoment,
  isOrderAheadOpen,
  isOrderingUnavailableDueWorkingHours,
  isPickupAvailable,
  isStartTimeExpired,
  isStoreClosed,
  isStoreClosingSoon,
  isStoreOpen,
  isStoreOpenToday,
  shouldShowClosingSoonFor24hrOpenStore,
  showInformativeImageInStoreStatus,
  updatedSelectedDateTime,
};
