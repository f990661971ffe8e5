import type { ListenerRegistrar } from '@corvane/core';
import { addAutoDiscountsListener } from './autoDiscounts';
import { addUnavailableMenuItemListener } from './availability';
import { addHappyHourPricesListener, addNewMenuListener } from './bagOnMenu';
import { addGetMenuDataFailureListener } from './failures';
import { addInitializeSchedulerListener, addPickStoreMenuDataListener } from './loading';

export const menuListeners: ListenerRegistrar[] = [
  addGetMenuDataFailureListener,
  addNewMenuListener,
  addInitializeSchedulerListener,
  addUnavailableMenuItemListener,
  addPickStoreMenuDataListener,
  addHappyHourPricesListener,
  addAutoDiscountsListener,
];
