import { type EOrderOption, type MenuProduct, roundToCents } from '@corvane/core';
import { BuildConfig } from '../../config/BuildConfig';
import { type LatestDeepLink, logBranchIOViewItem } from '../attribution/browsingEvents';
import { CURRENCY, toHandoffParams } from '../eventParams';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import type { IProductData } from '../productData/getProductDataFiller';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { type EProductModifierAction, EUserActions } from '../vocabulary/parameterValues';
import { getPriceBeforeDiscount, toViewedItem } from './analyticsItem';

export function logViewItem(
  product: IProductData,
  link?: LatestDeepLink,
  orderOption?: EOrderOption,
  locationId?: string,
): void {
  const price = product.discount ? getPriceBeforeDiscount(product) : product.price;
  logAnalyticsEvent(ANALYTICS_EVENTS.VIEW_ITEM, {
    currency: CURRENCY,
    value: roundToCents(product.price * product.quantity),
    ...toHandoffParams(orderOption, locationId),
    items: [toViewedItem({ ...product, price })],
  });
  logBranchIOViewItem(product, link);
}

/** Pass the modifier's new quantity as `intensity`. */
export const logProductModifierEvent = (action: EProductModifierAction, intensity: number | string, modifier: object) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.MODIFIER_SELECTION, {
    event_category: action,
    item_intensity: intensity,
    item_modifier: JSON.stringify(modifier),
  });

/** `modification` is "increase" or "decrease". */
export const logCondimentModification = (condimentType: string | undefined, modification: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CONDIMENT_MODIFICATION, {
    condiment_type: condimentType,
    condiment_modification: modification,
  });

const ingredientLogger = (modification: string) => (name?: string, intensity?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.INGREDIENT_SELECTION, {
    ingredient_name: name,
    // Keep the misspelling, because the reports expect it.
    ingredient_modificaton: modification,
    ingredient_intensity: intensity,
  });

/** Also logged when the customer changes an ingredient's amount. */
export const logIngredientAddSelection = ingredientLogger('Add');
export const logIngredientRemoveSelection = ingredientLogger('Remove');

/** `name` is the name of the event. */
export const logExtrasEvents = (name: string, params: EventParams) =>
  logAnalyticsEvent(name, { user_action: EUserActions.CLICK, ...params });

export const logExtrasRemoveModifier = (label?: string, quantity?: number) =>
  logExtrasEvents(ANALYTICS_EVENTS.EXTRAS_REMOVE, { label, quantity });

/** `product` is the combo, not the dish. */
export const logMakeProductACombo = (product: Pick<MenuProduct, 'id' | 'displayName' | 'defaultPrice'>) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.MAKE_PRODUCT_A_COMBO, {
    item_id: product.id,
    item_name: product.displayName,
    currency: CURRENCY,
    item_brand: BuildConfig.BRAND_ID,
    price: product.defaultPrice,
    quantity: 1,
  });

/** The first step is "1". */
export const logComboProgressionEvent = (comboName: string | undefined, step: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.COMBO_PROGRESSION, { combo_name: comboName, combo_step: step });

const toComboParams = ({ id, name, categoryName, comboSize, drinkName, sideName }: IProductData) => ({
  id,
  name,
  category: categoryName,
  comboSize,
  drink: drinkName,
  side: sideName,
});

/** When the customer wants to replace an item. */
export const logComboReplace = (combo: IProductData) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.COMBO_REPLACE, {
    ...toComboParams(combo),
    drinkSize: combo.drinkSize,
    sideSize: combo.sideSize,
  });

const comboModifyLogger =
  (change: string) =>
  (combo: IProductData) =>
  (ingredientName = '', ingredientCategory?: string) =>
    logAnalyticsEvent(ANALYTICS_EVENTS.COMBO_MODIFY, {
      ...toComboParams(combo),
      drinkCategory: combo.drinkCategory,
      sideCategory: combo.sideCategory,
      ingredient_modified: `${change} ${ingredientName}`,
      ingredient_category: ingredientCategory,
    });

/** Pass the combo's data. The returned function logs the ingredient. */
export const logComboModifyAddSelection = comboModifyLogger('added');
export const logComboModifyRemoveSelection = comboModifyLogger('removed');
