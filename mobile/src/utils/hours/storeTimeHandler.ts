/*
 * Gathers the store-hours functions into one object, so that callers can reach them through a
 * single import. It adds no logic and keeps no state: every member is passed on unchanged from its
 * module.
 */
import { getNextWeekDayIfTodayIs24Hrs } from './chosenTime';
import { formDates } from './daySchedule';
import { getStoreOperationalHrs } from './holidays';
import * as openRules from './isStoreOpen';
import * as openingTimes from './openingTimes';
import { incrementStoreCloseDayIfStoreOpenGreater } from './openingWindow';
import * as orderAhead from './orderAhead';
import { addOAClosingThreshold, addOAOpeningThreshold } from './orderAheadThresholds';
import { getStoreWithOALocationHours } from './serviceHours';
import { showInformativeImageInStoreStatus } from './statusLine';
import { is24HoursStore } from './timeOfDay';
import * as timeSlots from './timeSlots';
import * as unused from './unused';
import { getCurrentDateInString, getMomentInTimeZone, getTodayDayOfWeek, isDateTomorrow } from './zonedTime';

/**
 * The five spreads copy each runtime export of their modules, so a new export there becomes a
 * member here. On equal names, the later entry wins.
 */
export const storeTimeHandler = {
  ...openRules,
  ...openingTimes,
  ...orderAhead,
  ...timeSlots,
  ...unused,
  addOAClosingThreshold,
  addOAOpeningThreshold,
  formDates,
  getCurrentDateInString,
  getMomentInTimeZone,
  getNextWeekDayIfTodayIs24Hrs,
  getStoreOperationalHrs,
  getStoreWithOALocationHours,
  getTodayDayOfWeek,
  incrementStoreCloseDayIfStoreOpenGreater,
  is24HoursStore,
  isDateTomorrow,
  showInformativeImageInStoreStatus,
};
