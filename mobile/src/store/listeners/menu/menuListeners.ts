import type { ListenerRegistrar } from '@corvane/core';
import { addApplyAutoDiscountsOnMenu } from './autoDiscounts';
import { addUnavailableMenuItemListener } from './availability';
import { addHappyHourPricesListener, addSetNewMenuUnavailableProductsEffect } from './bagOnMenu';
import { addGetMenuDataFailureListener } from './failures';
import { addInitializeSchedulerListener, addPickStoreMenuDataListener } from './loading';

export const menuListeners: ListenerRegistrar[] = [
  addGetMenuDataFailureListener,
  addSetNewMenuUnavailableProductsEffect,
  addInitializeSchedulerListener,
  addUnavailableMenuItemListener,
  addPickStoreMenuDataListener,
  addHappyHourPricesListener,
  addApplyAutoDiscountsOnMenu,
];
