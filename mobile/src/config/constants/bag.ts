import { isBrandIn } from '../brand';
import {
  CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS,
  SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG,
} from '../features/bag';

/** The app never reads this. It is kept because `config/index.ts` exports it. @public */
export const BANNER_HEIGHT = 40;
/** The smallest height of the bag's banner about the restaurant's limit for one order. */
export const TOTAL_EXCEEDED_BANNER_HEIGHT = 90;
/** How many recommended items the bag requests. */
export const DEFAULT_NUMBER_OF_RECOMMENDATIONS = 3;

/** If true, the bag merges two lines with the same combo only if all items of the two combos are identical. */
export const childProductModifierItemsSupport = isBrandIn(CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS);
/** If true, a modifier without a price counts as free when the bag compares two lines. */
export const updateModifierPriceIfUndefined = isBrandIn(SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG);

/**
 * The brand's rules for when two lines of the bag are equal, so that they become one line. Actions such as `addToBag`
 * pass these rules to the core, which doesn't know the brand.
 */
export const LINE_EQUALITY_RULES = { childProductModifierItemsSupport, updateModifierPriceIfUndefined };
