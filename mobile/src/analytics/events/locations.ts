import { createEventLogger, logAnalyticsEvent } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS, CUSTOM_ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { ELocationEvent } from '../vocabulary/parameterValues';

const location = createEventLogger(ANALYTICS_EVENTS.LOCATION);

/** When the customer selects the restaurant where they have checked in. */
export const logChangeLocation = (storeId?: string) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.CHANGE_LOCATION, { store_id: storeId });

export const logSelectLocation = (storeId: string | undefined, isLoggedIn: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.SELECT_LOCATION, { store_id: storeId, is_logged_in: isLoggedIn });

/** The customer can still refuse when the system asks for the permission. */
export const logShareLocation = () => logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.SHARE_LOCATION, { shared: 'Attempt' });

export function logUserSelectedMaps(mapsApp?: string | null): void {
  if (mapsApp) location({ location_engagement: ELocationEvent.MAP_SELECTION, link_text: mapsApp });
}

/** When the customer calls a restaurant, or asks for directions. */
export const logLocationContactDetails = (engagement: ELocationEvent) => location({ location_engagement: engagement });

/** Pass the restaurant's name as `storeAddress`, because the reports expect it there. */
export const logLocationEngagement = (engagement: ELocationEvent, storeAddress?: string, storeId?: string) =>
  location({
    event: ANALYTICS_EVENTS.LOCATION,
    location_engagement: engagement,
    ...((storeAddress || storeId) && { location_store_address: storeAddress, location_store_id: storeId }),
  });

export const logLocationOrderClick = (storeId: string, isLoggedIn: boolean) =>
  logAnalyticsEvent(CUSTOM_ANALYTICS_EVENTS.LOCATION_ORDER_CLICK, {
    action: 'click',
    label: storeId,
    is_logged_in: isLoggedIn,
  });

export const logFavoriteLocation = (id: string, name: string | undefined, interaction: string, placement: string) =>
  logAnalyticsEvent(ANALYTICS_EVENTS.FAVORITE, {
    favorite_type: 'location',
    favorite_name: name,
    favorite_id: id,
    favorite_interaction: interaction,
    favorite_placement: placement,
  });
