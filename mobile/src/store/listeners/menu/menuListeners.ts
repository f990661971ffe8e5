/*
 * Collects the registrars of the menu's listeners in one array, so that they can be registered
 * together.
 */
import type { ListenerRegistrar } from '@corvane/core';
import { addApplyAutoDiscountsOnMenuListener } from './autoDiscounts';
import { addUnavailableMenuItemListener } from './availability';
import { addHappyHourPricesListener, addMenuChangeListener } from './bagOnMenu';
import { addGetMenuDataFailureListener } from './failures';
import { addInitializeSchedulerListener, addPickStoreMenuDataListener } from './loading';
import { addServingHoursListener } from './servingHours';

/**
 * A new menu listener has to be added here to belong to this set; importing its module registers
 * nothing.
 */
export const menuListeners: ListenerRegistrar[] = [
  addGetMenuDataFailureListener,
  addMenuChangeListener,
  addInitializeSchedulerListener,
  addUnavailableMenuItemListener,
  addPickStoreMenuDataListener,
  addHappyHourPricesListener,
  addApplyAutoDiscountsOnMenuListener,
  addServingHoursListener,
];
