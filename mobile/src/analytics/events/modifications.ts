import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EProductModifierAction as Action } from '../vocabulary/parameterValues';

/** Logs modifiers of a dish as chosen or as deselected, depending on `action`. `itemName` can contain several names. */
export const logModifierSelections = (category: string | undefined, itemName: string | undefined, action: Action) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: action,
    modification_item_category: category,
    modification_item_name: itemName,
  });

/**
 * Logs that extras or other modifiers were added to a dish or removed from it. `itemName` can contain several names.
 */
export const handleAddExtraAnalytics = (category: string | undefined, itemName: string | undefined, isAdded: boolean) =>
  logModifierSelections(category, itemName, isAdded ? Action.ADD : Action.REMOVE);

/**
 * Logs that the customer customizes wings, for example their crispiness. Also logs "extra sauce" and "sauce on the
 * side".
 */
export const handleCustomWingAnalytics = (itemName: string, isAdded: boolean) =>
  handleAddExtraAnalytics('Wings Customization', itemName, isAdded);

/** Logs the options, such as sauces, that were chosen or removed for an extra. `option` can contain several names. */
export const handleModifyExtraAnalytics = (itemName: string | undefined, option: string, isAdded: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: isAdded ? Action.ADD_OPTION : Action.REMOVE_OPTION,
    modification_item_name: itemName,
    modification_item_option: option,
  });
