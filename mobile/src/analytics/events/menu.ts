import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ERouteNames } from '../vocabulary/ERouteNames';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { CTA_START_ORDER_LABELS, EUserActions } from '../vocabulary/parameterValues';

/** Only for Mervos's empty orders page. Other pages and brands use `logStartAnOrderFrom`. */
export const logStartAnOrder = (pageTitle: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_CLICK, { event_label: 'Start an Order', page_title: pageTitle });

/** `label` is the page's name. */
export const logStartAnOrderFrom = (label: string) => () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_STARTORDER, { user_action: EUserActions.CLICK, label });

export const logStartAnOrderFromBag = logStartAnOrderFrom(CTA_START_ORDER_LABELS.BAG);
export const logStartAnOrderFromOrders = logStartAnOrderFrom(CTA_START_ORDER_LABELS.ORDERS);

/** `index` starts at 0, but the reports count from 1. */
export const logMenuTileEvent = (categoryName?: string, index?: number | string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.MENU_TILE, {
    item_category: categoryName,
    item_list_name: ERouteNames.MENU,
    ...(typeof index === 'number' && { index: index + 1 }),
  });

export const logBackToTop = (label?: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.BACK_TO_TOP, { category: 'back_to_top', action: 'interaction', label });

/** `modify` means that the customer has opened the product's page. */
export const logTopPickEvent = (label: string | undefined, action: 'add' | 'modify', isLoggedIn: boolean) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CTA_TOP_PICK, { label, action, is_logged_in: isLoggedIn });
