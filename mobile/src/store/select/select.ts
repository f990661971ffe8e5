import { coreSelect, remoteFlag } from '@corvane/core';
import { activeSuggestion } from './activeSuggestion';
import * as analytics from './analytics';
import { autoSuggestion } from './autoSuggestion';
import * as bagAvailability from './bagAvailability';
import * as bagLines from './bagLines';
import * as bagOffers from './bagOffers';
import * as refusedOrder from './blockedOrder';
import * as checkout from './checkout';
import * as closedRestaurant from './closedRestaurant';
import * as dealAlert from './dealAlert';
import { extendedAppliedDiscountsForTally } from './extendedDiscounts';
import * as favorites from './favorites';
import { losesHappyHour } from './happyHour';
import * as menu from './menu';
import * as order from './order';
import * as product from './product';
import * as store from './store';
import * as subtotals from './subtotals';
import * as tally from './tally';
import { soldOutExtraNames, soldOutExtrasByLine, unorderableProductIds } from './tallyProducts';
import * as tips from './tips';
import * as user from './user';

const { communicationModal, ...core } = coreSelect;

/** A selector of this app replaces a `core` selector of the same name. */
export const select = {
  ...core,
  menu: { ...core.menu, ...menu },
  favoriteItems: { ...core.favoriteItems, ...favorites },
  product: { ...core.product, ...product },
  bag: {
    ...core.bag,
    ...bagLines,
    ...bagAvailability,
    ...bagOffers,
    ...dealAlert,
    ...subtotals,
    autoSuggestion,
    activeSuggestion,
    losesHappyHour,
    extendedAppliedDiscountsForTally,
  },
  user: { ...core.user, ...user, ...closedRestaurant },
  store: { ...core.store, ...store },
  tally: { ...core.tally, ...tally },
  order: { ...core.order, ...order, soldOutExtraNames, soldOutExtrasByLine, unorderableProductIds },
  remoteConfig: {
    ...core.remoteConfig,
    enablePickupAndDeliveryButtons: remoteFlag('enablePickupAndDeliveryButtons'),
  },
  checkout: { ...core.checkout, ...checkout, ...tips, ...refusedOrder },
  communicationModals: communicationModal,
  analytics: { ...analytics },
};
