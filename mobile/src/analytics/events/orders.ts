import { createEventLogger, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS, CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { ORDER_HISTORY_EVENT_INTERACTIONS as INTERACTIONS } from '../vocabulary/parameterValues';

const order = createEventLogger(ANALYTICS_EVENTS.ORDER);
const orderHistory = createEventLogger(ANALYTICS_EVENTS.ORDER_HISTORY);
const ctaClick = createEventLogger(ANALYTICS_EVENTS.CTA_CLICK);

export const logOrderHistoryEvent = (interaction: string, orderId?: string, freeText?: string) =>
  order({ order_interaction: interaction, orderId, ...(freeText !== undefined && { order_freeform_text: freeText }) });

export const logViewOrderDetailsFromOrderHistory = (orderId?: string) =>
  logOrderHistoryEvent(INTERACTIONS.VIEW_PREVIOUS_ORDER, orderId);
/** `freeText` is the name of the page. */
export const logReOrderFromOrderHistory = (orderId?: string, freeText?: string) =>
  logOrderHistoryEvent(INTERACTIONS.REORDER, orderId, freeText);

/** `interaction` is a value of `orderInteractionType`. */
export const logCancelOrderEvent = (interaction: string, orderId?: string) =>
  order({ order_interaction: interaction, order_id: orderId });

/** For the buttons that change the quantity on a product's page. */
export const logProductQuantityInteractions = (
  itemId: string,
  itemName: string | undefined,
  quantity: number,
  isIncrease: boolean,
) =>
  order({
    order_item_id: itemId,
    order_item_name: itemName,
    order_item_quantity: quantity,
    order_interaction: isIncrease ? INTERACTIONS.QUANTITY_INCREASE_PDP : INTERACTIONS.QUANTITY_DECREASE_PDP,
  });

/** Only for `Mervos`: other brands use `logCTAOrderHistory`. */
export const logHaveAQuestionFromOrderHistory = (storeId?: string) =>
  orderHistory({ cta_clicked: 'Have A Question?', store_id: storeId });
export const logCallFromOrderHistory = (storeId?: string) =>
  orderHistory({ cta_clicked: 'Call Store', store_id: storeId });

/** Also logged when the customer collapses the card. */
export const logShowMoreFromOrderHistory = () =>
  ctaClick({ event_label: 'SHOW MORE DETAILS', page_title: 'MY ACCOUNT' });
/** `label` says what the button does. */
export const logCTAOrderHistory = (label: string) =>
  ctaClick({ event_category: 'order', event_action: 'order history', event_label: label });

const CHECK_IN_PRESS = { event_category: 'Orders', event_action: 'click' };

export const logCheckInButtonClick = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CHECK_IN_CLICK, { ...CHECK_IN_PRESS, checkIn: 'true' });

export const logCheckInWrongLocationError = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.CHECK_IN_WRONG_LOCATION, {
    ...CHECK_IN_PRESS,
    checkIn_error: 'Whoops, wrong location',
  });

/** For a check-in that earns points. `logCheckInButtonClick` is for orders. */
export const logCheckInSuccess = (storeId?: string) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.CHECK_IN, { store_id: storeId });
