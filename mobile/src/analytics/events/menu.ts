import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERouteNames } from '../vocabulary/ERouteNames';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { CTA_START_ORDER_LABELS, EUserActions } from '../vocabulary/parameterValues';

/**
 * Logs a press on "Start an order" as the general event `CTA_CLICK`, for Mervos's empty orders page. Mervos's empty bag
 * and Nobix's orders page use `logStartAnOrderFrom` instead.
 */
export const logStartAnOrder = (pageTitle: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_CLICK, { event_label: 'Start an Order', page_title: pageTitle });

/**
 * Returns a function that logs a press on "Start an order" as the event `CTA_STARTORDER`. `label` is the page's name.
 */
export const logStartAnOrderFrom = (label: string) => () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_STARTORDER, { user_action: EUserActions.CLICK, label });

export const logStartAnOrderFromBag = logStartAnOrderFrom(CTA_START_ORDER_LABELS.BAG);
/** Logs a press on the button that starts an order on Nobix's empty orders page. */
export const logStartAnOrderFromOrders = logStartAnOrderFrom(CTA_START_ORDER_LABELS.ORDERS);

/** Logs a press that opens a category. `index` starts at 0, but the reports count from 1. */
export const logMenuTileEvent = (categoryName?: string, index?: number | string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.MENU_TILE, {
    item_category: categoryName,
    item_list_name: ERouteNames.MENU,
    ...(typeof index === 'number' && { index: index + 1 }),
  });

/** Logs a press on the button that scrolls a page back to the top. */
export const logBackToTop = (label?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.BACK_TO_TOP, { category: 'back_to_top', action: 'interaction', label });

/** Logs that the customer has added one of home's top picks to the bag, or has opened its page ("modify"). */
export const logTopPickEvent = (label: string | undefined, action: 'add' | 'modify', isLoggedIn: boolean) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_TOP_PICK, { label, action, is_logged_in: isLoggedIn });
