import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EProductModifierAction as Action } from '../vocabulary/parameterValues';

/** Logs the modifiers that the customer has added to a dish, or has removed. */
export const logModifierSelections = (category: string | undefined, itemName: string | undefined, action: Action) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: action,
    modification_item_category: category,
    modification_item_name: itemName,
  });

/** Logs that the customer has added an extra to a dish, or has removed it. */
export const handleAddExtraAnalytics = (category: string | undefined, itemName: string | undefined, isAdded: boolean) =>
  logModifierSelections(category, itemName, isAdded ? Action.ADD : Action.REMOVE);

/** Logs that the customer has added an option to a portion of wings, such as a sauce, or has removed it. */
export const handleCustomWingAnalytics = (itemName: string, isAdded: boolean) =>
  handleAddExtraAnalytics('Wings Customization', itemName, isAdded);

/** Logs that the customer has added an option to an extra, or has removed it. */
export const handleModifyExtraAnalytics = (itemName: string | undefined, option: string, isAdded: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: isAdded ? Action.ADD_OPTION : Action.REMOVE_OPTION,
    modification_item_name: itemName,
    modification_item_option: option,
  });
