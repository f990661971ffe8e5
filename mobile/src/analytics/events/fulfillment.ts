import { EPickUpOptions, inZone } from '@corvane/core';
import { PICKUP_DATE_FORMAT, PICKUP_TIME_FORMAT } from '../../config/constants/time';
import { incrementStoreCloseDayIfStoreOpenGreater } from '../../utils/hours/openingWindow';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS, DELIVERY_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { DELIVERY_LABELS, EUserActions } from '../vocabulary/parameterValues';

const PICKUP_LABELS: Record<EPickUpOptions, string> = {
  [EPickUpOptions.STALL]: 'Stall',
  [EPickUpOptions.PATIO]: 'Patio',
  [EPickUpOptions.DRIVE_THROUGH]: 'Drive-Thru',
  [EPickUpOptions.MOBILEEXPRESS]: 'Zevevi Zazevev',
  [EPickUpOptions.PICKUP]: 'Pickup',
  [EPickUpOptions.CARRY_OUT]: 'Carry Out',
};

export const logPickupOptionEvent = (option?: EPickUpOptions) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION, { location_engagement: option && PICKUP_LABELS[option] });

/** The event says "Pickup" even for a delivery, and contains today's date for "ASAP". */
export function logPickUpTime(chosenTime: string, zone?: string): void {
  const now = inZone(Date.now(), zone);
  const chosen = inZone(chosenTime, zone);
  const pickup = chosen.isValid ? incrementStoreCloseDayIfStoreOpenGreater(now, chosen) : undefined;
  logAnalyticsEvent(ANALYTICS_EVENTS.PICKUP_TIME, {
    pickup_date: (pickup ?? now).toFormat(PICKUP_DATE_FORMAT),
    pickup_time: pickup?.toFormat(PICKUP_TIME_FORMAT) ?? chosenTime,
    handoff_type: 'Pickup',
  });
}

export function logChangeTime(change?: { date?: string; time?: string; isDelivery?: boolean }): void {
  if (!change) return;
  const action = change.isDelivery ? 'Change Delivery' : 'Change Pickup';
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION_ORDER, {
    category: 'ORDER',
    action,
    date: change.date,
    time: change.time,
  });
}

export function logChangeLocationFromCheckout(params?: EventParams): void {
  if (params)
    logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION_CHANGE, { category: 'ORDER', action: 'Change Location', ...params });
}

/** Creates a function that logs a press on the button `label`. */
export const logDelivery = (label: string) => () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.DELIVERY, { user_action: EUserActions.CLICK, label });

export const logConfirmDeliveryAddress = logDelivery(DELIVERY_LABELS.CONFIRM_ADDRESS);
/** The address was outside the delivery area. */
export const logPickupInstead = logDelivery(DELIVERY_LABELS.PICKUP_INSTEAD);

export const logPartnerDelivery = (partner: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.PARTNER_DELIVERY, { partner_name: partner });

/** `clickText` is `START_DOORDASH_ORDER` or `CONTINUE_DOORDASH_ORDER`. */
export function logDoordashDeliveryInfos(
  storeNumber: string | undefined,
  storeName: string | undefined,
  clickText: string,
): void {
  if (!storeNumber || !storeName) return;
  const event = DELIVERY_ANALYTICS_EVENTS.DOORDASH_DELIVERY;
  logAnalyticsEvent(event, {
    event,
    click_text: clickText,
    store_number: storeNumber,
    store_name: storeName,
    doordash_delivery_engagement: clickText,
  });
}
