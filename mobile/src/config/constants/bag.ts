import { isBrandIn } from '../brand';
import {
  CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS,
  SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG,
} from '../features/bag';

/** The height of the bag's store-closed banner. Checkout has a taller one. @public */
export const BANNER_HEIGHT = 40;
export const TOTAL_EXCEEDED_BANNER_HEIGHT = 90;
export const DEFAULT_NUMBER_OF_RECOMMENDATIONS = 3;

/** If true, two combos count as the same line only if their items are identical. */
export const childProductModifierItemsSupport = isBrandIn(CHILD_PRODUCT_MODIFIER_ITEMS_SUPPORT_BRANDS);
/** If true, modifiers without a price count as priced 0 when lines are compared. */
export const updateModifierPriceIfUndefined = isBrandIn(SHOULD_UPDATE_MODIFIERS_PRICE_IF_UNDEFINED_WHEN_MODIFYING_BAG);

/**
 * The brand's rules for which lines of the bag count as equal. Every action that adds or changes a line carries them.
 */
export const LINE_EQUALITY_RULES = { childProductModifierItemsSupport, updateModifierPriceIfUndefined };
