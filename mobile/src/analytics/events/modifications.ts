import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EProductModifierAction as Action } from '../vocabulary/parameterValues';

/** Logs that modifiers of a dish were added or removed. `itemName` can contain several names. */
export const logModifierSelections = (category: string | undefined, itemName: string | undefined, action: Action) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: action,
    modification_item_category: category,
    modification_item_name: itemName,
  });

/** Logs that extras of a dish, such as a drink, were added or removed. `itemName` can contain several names. */
export const handleAddExtraAnalytics = (category: string | undefined, itemName: string | undefined, isAdded: boolean) =>
  logModifierSelections(category, itemName, isAdded ? Action.ADD : Action.REMOVE);

/** Logs that an option for chicken wings, such as their crispiness, was added or removed. */
export const handleCustomWingAnalytics = (itemName: string, isAdded: boolean) =>
  handleAddExtraAnalytics('Wings Customization', itemName, isAdded);

/**
 * Logs that options of an extra were added or removed, such as the sauce of a side dish. `option` can contain several
 * names.
 */
export const handleModifyExtraAnalytics = (itemName: string | undefined, option: string, isAdded: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: isAdded ? Action.ADD_OPTION : Action.REMOVE_OPTION,
    modification_item_name: itemName,
    modification_item_option: option,
  });
