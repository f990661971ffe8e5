import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { ANALYTICS_PLACEMENT as PLACEMENT } from '../vocabulary/parameterValues';

type Address = Partial<Record<'line1' | 'city' | 'stateProvinceCode' | 'postalCode' | 'countryCode', string>>;

/** `linkType` is usually the name of the page with the button. */
export const logOrderTypeEvent = (linkText: string, linkType: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LINK_CLICK, { link_text: linkText, link_type: linkType });

export const logSwitchToDeliveryEvent = () =>
  logOrderTypeEvent(PLACEMENT.SWITCH_TO_DELIVERY, PLACEMENT.SELECT_RESTAURANT);

export const logSwitchToPickupEvent = () =>
  logOrderTypeEvent(PLACEMENT.SWITCH_TO_PICKUP, PLACEMENT.ENTER_DELIVERY_ADDRESS);

/** `address` is the restaurant's own address. */
export function logDeliverySearchInteraction(storeId: string | undefined, address: Address = {}) {
  const { line1, city, stateProvinceCode, postalCode, countryCode } = address;
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION, {
    location_engagement: PLACEMENT.CONFIRM_DELIVERY_ADDRESS,
    location_store_id: storeId,
    location_store_address: [line1, city, stateProvinceCode, postalCode, countryCode].filter(Boolean).join(', '),
  });
}

/** `option` says how the driver should hand over the order. */
export const logDeliveryOptionEvent = (option: string | undefined) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LOCATION, { location_engagement: option });
