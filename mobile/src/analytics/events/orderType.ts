import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { ANALYTICS_PLACEMENT as PLACEMENT } from '../vocabulary/parameterValues';

type Address = Partial<Record<'line1' | 'city' | 'stateProvinceCode' | 'postalCode' | 'countryCode', string>>;

/** Logs a press on a button for pickup or delivery. `linkType` is usually the name of the page with the button. */
export const logOrderTypeEvent = (linkText: string, linkType: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LINK_CLICK, { link_text: linkText, link_type: linkType });

/** Logs that the customer opens the delivery tab in the list of restaurants. */
export const logSwitchToDeliveryEvent = () =>
  logOrderTypeEvent(PLACEMENT.SWITCH_TO_DELIVERY, PLACEMENT.SELECT_RESTAURANT);

/** Logs that the customer opens the pickup tab in the list of restaurants. */
export const logSwitchToPickupEvent = () =>
  logOrderTypeEvent(PLACEMENT.SWITCH_TO_PICKUP, PLACEMENT.ENTER_DELIVERY_ADDRESS);

/**
 * Logs the result of a delivery search: the restaurant for the address that the customer has confirmed. `address` is
 * the restaurant's own address.
 */
export function logDeliverySearchInteraction(storeId: string | undefined, address: Address = {}) {
  const { line1, city, stateProvinceCode, postalCode, countryCode } = address;
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION, {
    location_engagement: PLACEMENT.CONFIRM_DELIVERY_ADDRESS,
    location_store_id: storeId,
    location_store_address: [line1, city, stateProvinceCode, postalCode, countryCode].filter(Boolean).join(', '),
  });
}

/** Logs how the driver should hand over the order, for example by leaving it at the door. */
export const logDeliveryOptionEvent = (option: string | undefined) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION, { location_engagement: option });
