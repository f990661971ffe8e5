import { logOrderHistoryEvent } from './events/orders';
import { logExtrasEvents } from './events/products';
import { ANALYTICS_EVENTS } from './vocabulary/eventNames';
import { ORDER_HISTORY_EVENT_INTERACTIONS as INTERACTIONS } from './vocabulary/parameterValues';

// Nothing in the app uses these names. They are kept as public exports of `analytics/index.ts`.

export enum BranchIOContentItemCondition {
  OTHER = 'OTHER',
  NEW = 'NEW',
  EXCELLENT = 'EXCELLENT',
  GOOD = 'GOOD',
  FAIR = 'FAIR',
  POOR = 'POOR',
  USED = 'USED',
  REFURBISHED = 'REFURBISHED',
}

export const FAN_HUB_ANALYTICS_EVENTS = {
  VIEW_ITEM: 'view_item',
  PICKS_PROPS_ACTIONS: 'picks_props_actions',
  TRIVIA_ACTIONS: 'trivia_actions',
} as const;

export const logAddToBagFromOrderHistory = (orderId?: string) => logOrderHistoryEvent(INTERACTIONS.ADD_TO_BAG, orderId);

export const logCancelFromOrderHistory = (orderId?: string) => logOrderHistoryEvent(INTERACTIONS.CANCEL_ORDER, orderId);

export const logExtrasAddModifier = (label?: string, quantity?: number) =>
  logExtrasEvents(ANALYTICS_EVENTS.EXTRAS_ADD, { label, quantity });

export const logExtrasSizeSelected = (label?: string, size?: string) =>
  logExtrasEvents(ANALYTICS_EVENTS.EXTRAS_SIZE_SELECTED, { label, size });

export enum MonitoringEvent {
  Navigation = 0,
}
