import { isBrandIn } from '../brand';
import {
  CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS,
  SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG,
} from '../features/bag';

/** Unused, but part of the public API (`config/index.ts`). @public */
export const BANNER_HEIGHT = 40;
/** At `Mervos`, the smallest height of the bag's banner about the restaurant's limit for one order. */
export const TOTAL_EXCEEDED_BANNER_HEIGHT = 90;
/** How many recommended items the bag requests. */
export const DEFAULT_NUMBER_OF_RECOMMENDATIONS = 3;

/** True if the bag merges two combos only when their items are identical and in the same order. */
export const childProductModifierItemsSupport = isBrandIn(CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS);
/** True if the bag treats a missing modifier price as 0 when it looks for equal lines to merge. */
export const updateModifierPriceIfUndefined = isBrandIn(SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG);

/**
 * The brand's rules for merging equal lines of the bag. Pass them to actions such as `addToBag`, because
 * `@corvane/core` doesn't know the brand.
 */
export const LINE_EQUALITY_RULES = { childProductModifierItemsSupport, updateModifierPriceIfUndefined };
