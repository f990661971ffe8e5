import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Location details show the address line and the reference point. */
export const BRANDS_WITH_ADDRESS_LINE_AND_REFERENCE: FeatureList = [Mervos, ZAQ];
/** Location search asks to confirm the delivery address. */
export const BRANDS_WITH_CONFIRM_DELIVERY_ADDRESS: FeatureList = [Nobix];
/** The locations screen keeps the default map height. */
export const BRANDS_WITH_DEFAULT_MAP_HEIGHT: FeatureList = [ZAQ];
/** The delivery search suggests addresses. */
export const BRANDS_WITH_DELIVERY_AUTOSUGGEST: FeatureList = [ZAQ, Nobix];
/** The delivery pin shows on the map after a search. */
export const BRANDS_WITH_DELIVERY_PIN_DISPLAYED_ON_SEARCH: FeatureList = [Nobix];
/** Location search has different titles for pickup and delivery, when the experiment allows. */
export const BRANDS_WITH_DIFFERENT_HEADER_TITLES_FOR_PICKUP_AND_DELIVERY: FeatureList = [Nobix];
/** A change of the signed-in state raises the heads-up modal flag, and location search shows the modal. */
export const BRANDS_WITH_HEADS_UP_MODAL: FeatureList = [Nobix];
/** The delivery map hides the store pins. */
export const BRANDS_WITH_HIDDEN_STORE_PINS_ON_DELIVERY: FeatureList = [Nobix];
/** The far-away modal leads to the location-details screen. */
export const BRANDS_WITH_LOCATION_DETAILS_SCREEN: FeatureList = [ZAQ, Nobix];
/** Location details list the location's services. */
export const BRANDS_WITH_LOCATION_SERVICE_DETAILS: FeatureList = [ZAQ];
/** The delivery tab has the my-location button. */
export const BRANDS_WITH_MY_LOCATION_AT_DELIVERY_TAB: FeatureList = [ZAQ, Nobix];
/** Locations offer the pickup-or-delivery toggle. */
export const BRANDS_WITH_ORDER_OPTION_TOGGLER: FeatureList = [ZAQ, Nobix];
/** Location details offer pickup and delivery actions. */
export const BRANDS_WITH_PICKUP_AND_DELIVERY_CTA_LOCATION_DETAILS: FeatureList = [Mervos];
/** The location listener shows a delivery toast. */
export const BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE: FeatureList = [Nobix];
/** Switching between the pickup and delivery tabs clears the search text. */
export const SHOULD_CLEAN_SEARCH_VALUE_ON_TAB_CHANGE: FeatureList = [ZAQ, Nobix];
/** Location details show the tap list. */
export const TAP_LIST_ENABLED: FeatureList = [ZAQ];
