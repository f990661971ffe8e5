import type { ListenerRegistrar } from '@corvane/core';
import { addToBagListener, addToBagQuickListener } from './additions';
import { addAskForDiscountListener } from './askForDiscount';
import {
  addModifyBagWithUnavailableItemsListener,
  addNotifyBagChangeListeners,
  addReorganizeBagListener,
} from './edits';
import { addDropEndedDealListener } from './endedDeal';
import { addCalculateBagDiscountListener } from './phoneDiscount';
import {
  addAutoApplyAndRemovePromoCodeListener,
  addPromoCodeRefusedListener,
  addReturnPromoCodeListener,
  addWaitingPromoCodeListener,
} from './promoCode';
import { addBagRewardsDiscountListener } from './serverDiscount';

/** After an offer is removed, the lines are merged before their discount is asked for. */
export const bagListeners: ListenerRegistrar[] = [
  addToBagListener,
  addToBagQuickListener,
  addModifyBagWithUnavailableItemsListener,
  addReorganizeBagListener,
  addNotifyBagChangeListeners,
  addBagRewardsDiscountListener,
  addCalculateBagDiscountListener,
  addAskForDiscountListener,
  addAutoApplyAndRemovePromoCodeListener,
  addReturnPromoCodeListener,
  addPromoCodeRefusedListener,
  addWaitingPromoCodeListener,
  addDropEndedDealListener,
];
