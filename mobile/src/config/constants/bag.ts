import { isBrandIn } from '../brand';
import {
  CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS,
  SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG,
} from '../features/bag';

/** The minimum height of the warning that the bag is too expensive for one order. Only Mervos uses this value. */
export const TOTAL_EXCEEDED_BANNER_HEIGHT = 90;
/** How many recommended items the bag requests. */
export const DEFAULT_NUMBER_OF_RECOMMENDATIONS = 3;

/** True if the bag keeps two combos separate when only the sequence of their items differs. */
export const childProductModifierItemsSupport = isBrandIn(CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS);
/** True if a missing modifier price counts as 0 when the bag looks for equal lines. The price itself isn't updated. */
export const updateModifierPriceIfUndefined = isBrandIn(SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG);

/**
 * The brand's rules for merging equal lines of the bag. Pass them to actions such as `addToBag`, because
 * `@corvane/core` doesn't know the brand.
 */
export const LINE_EQUALITY_RULES = { childProductModifierItemsSupport, updateModifierPriceIfUndefined };
