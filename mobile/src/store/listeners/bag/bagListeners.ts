import type { ListenerRegistrar } from '@corvane/core';
import { addToBagListener, addToBagQuickListener } from './additions';
import {
  addModifyBagWithUnavailableItemsListener,
  addNotifyBagChangeListeners,
  addReorganizeBagListener,
} from './edits';
import { addCalculateBagDiscountListener } from './localDiscount';
import {
  addAutoApplyAndRemovePromoCodeListener,
  addDeferredPromoCodeListener,
  addGuestPromoCodeRejectedListener,
  addPromoCodeRemovalListener,
} from './promoCode';
import { addRecipesOfCopiesListener } from './recipesOfCopies';
import { addRemoveUnusableDealListener } from './removeUnusableDeal';
import { addRequestDiscountListener } from './requestDiscount';
import { addBagRewardsDiscountListener } from './serverDiscount';

/** Keep this sequence: equal lines must be merged before a discount is requested. */
export const bagListeners: ListenerRegistrar[] = [
  addToBagListener,
  addToBagQuickListener,
  addModifyBagWithUnavailableItemsListener,
  addReorganizeBagListener,
  addNotifyBagChangeListeners,
  addRecipesOfCopiesListener,
  addBagRewardsDiscountListener,
  addCalculateBagDiscountListener,
  addRequestDiscountListener,
  addAutoApplyAndRemovePromoCodeListener,
  addPromoCodeRemovalListener,
  addGuestPromoCodeRejectedListener,
  addDeferredPromoCodeListener,
  addRemoveUnusableDealListener,
];
