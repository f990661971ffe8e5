import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * The title of a store's page is the store's name. Below are its reference point (a short description of the location)
 * and its address. For other brands, the title is the street address.
 */
export const BRANDS_WITH_ADDRESS_LINE_AND_REFERENCE: BrandList = [Mervos, ZAQ];
/**
 * Part of the map can stay visible above the form that confirms a delivery address. Other brands have this form, too,
 * without the map.
 */
export const BRANDS_WITH_CONFIRM_DELIVERY_ADDRESS: BrandList = [Nobix];
/**
 * The map above the store list covers up to a third of the screen, the "default" height. For other brands, it covers up
 * to half.
 */
export const BRANDS_WITH_DEFAULT_MAP_HEIGHT: BrandList = [ZAQ];
/** The delivery search suggests addresses. */
export const BRANDS_WITH_DELIVERY_AUTOSUGGEST: BrandList = [ZAQ, Nobix];
/** The map marks a delivery address as soon as the search has found it, before the customer confirms it. */
export const BRANDS_WITH_DELIVERY_PIN_DISPLAYED_ON_SEARCH: BrandList = [Nobix];
/** While delivery is enabled, the title of the locations screen depends on the tab: pickup or delivery. */
export const BRANDS_WITH_DIFFERENT_HEADER_TITLES_FOR_PICKUP_AND_DELIVERY: BrandList = [Nobix];
/**
 * On the first visit, the delivery tab shows a notice about delivery fees. After a sign-in or sign-out, the notice
 * appears again.
 */
export const BRANDS_WITH_HEADS_UP_MODAL: BrandList = [Nobix];
/** On the delivery tab, the map shows no stores. */
export const BRANDS_WITH_HIDDEN_STORE_PINS_ON_DELIVERY: BrandList = [Nobix];
/**
 * In the check-in sheet and in the warning about a far-away store, the store's address links to its details. Despite
 * the name, every brand has the details screen.
 */
export const BRANDS_WITH_LOCATION_DETAILS_SCREEN: BrandList = [ZAQ, Nobix];
/**
 * While no store is chosen, the locations screen can explain the two kinds of restaurant: with and without table
 * service.
 */
export const BRANDS_WITH_LOCATION_SERVICE_DETAILS: BrandList = [ZAQ];
/**
 * On the delivery tab, the my-location button checks whether a restaurant delivers to the phone's position. If so, the
 * customer can confirm the address.
 */
export const BRANDS_WITH_MY_LOCATION_AT_DELIVERY_TAB: BrandList = [ZAQ, Nobix];
/**
 * The locations screen has a link that switches between pickup and delivery. No effect for ZAQ, which always shows both
 * tabs.
 */
export const BRANDS_WITH_ORDER_OPTION_TOGGLER: BrandList = [ZAQ, Nobix];
/**
 * If a store offers pickup and delivery, its details have a button for each. The buttons only appear if the details
 * were opened from the list of stores.
 */
export const BRANDS_WITH_PICKUP_AND_DELIVERY_CTA_LOCATION_DETAILS: BrandList = [Mervos];
/** The toast about a new delivery address says "confirmed". For other brands, the toast says "updated". */
export const BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE: BrandList = [Nobix];
/** Switching between the pickup and delivery tabs clears the search text. */
export const SHOULD_CLEAN_SEARCH_VALUE_ON_TAB_CHANGE: BrandList = [ZAQ, Nobix];
/** A store's page shows which beers are on tap there. */
export const TAP_LIST_ENABLED: BrandList = [ZAQ];
