import { isBrandIn } from '../brand';
import {
  CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS,
  SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG,
} from '../features/bag';

/** The minimum height. Only Mervos uses this value. */
export const TOTAL_EXCEEDED_BANNER_HEIGHT = 90;
export const DEFAULT_NUMBER_OF_RECOMMENDATIONS = 3;

/** True if the bag keeps combos separate that only differ in the sequence of their items. */
export const childProductModifierItemsSupport = isBrandIn(CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS);
/** Despite its name, no price is updated: when lines are compared, a missing price counts as 0. */
export const updateModifierPriceIfUndefined = isBrandIn(SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG);

/** Pass these to actions such as `addToBag`, because `@corvane/core` doesn't know the brand. */
export const LINE_EQUALITY_RULES = { childProductModifierItemsSupport, updateModifierPriceIfUndefined };
