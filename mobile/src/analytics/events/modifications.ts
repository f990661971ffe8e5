import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { EProductModifierAction as Action } from '../vocabulary/parameterValues';

/** `itemName` can contain several names. */
export const logModifierSelections = (category: string | undefined, itemName: string | undefined, action: Action) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: action,
    modification_item_category: category,
    modification_item_name: itemName,
  });

export const handleAddExtraAnalytics = (category: string | undefined, itemName: string | undefined, isAdded: boolean) =>
  logModifierSelections(category, itemName, isAdded ? Action.ADD : Action.REMOVE);

/** Also logs "extra sauce" and "sauce on the side". */
export const handleCustomWingAnalytics = (itemName: string, isAdded: boolean) =>
  handleAddExtraAnalytics('Wings Customization', itemName, isAdded);

/** For the options of an extra, such as sauces. `option` can contain several names. */
export const handleModifyExtraAnalytics = (itemName: string | undefined, option: string, isAdded: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.MODIFY, {
    modification_interaction: isAdded ? Action.ADD_OPTION : Action.REMOVE_OPTION,
    modification_item_name: itemName,
    modification_item_option: option,
  });
