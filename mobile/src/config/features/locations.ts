import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** A store's page is headed by its name. For other brands, the title is the street address. */
export const BRANDS_WITH_ADDRESS_LINE_AND_REFERENCE: BrandList = [Mervos, ZAQ];
/** Despite its name, a map above the form that confirms the address. Other brands have the form, too. */
export const BRANDS_WITH_CONFIRM_DELIVERY_ADDRESS: BrandList = [Nobix];
/** The map fills up to a third of the screen. For other brands, it fills up to half. */
export const BRANDS_WITH_DEFAULT_MAP_HEIGHT: BrandList = [ZAQ];
export const BRANDS_WITH_DELIVERY_AUTOSUGGEST: BrandList = [ZAQ, Nobix];
/** The map marks a found delivery address even before the customer confirms the address. */
export const BRANDS_WITH_DELIVERY_PIN_DISPLAYED_ON_SEARCH: BrandList = [Nobix];
export const BRANDS_WITH_DIFFERENT_HEADER_TITLES_FOR_PICKUP_AND_DELIVERY: BrandList = [Nobix];
/** A notice about delivery fees. It appears again after a sign-in or sign-out. */
export const BRANDS_WITH_HEADS_UP_MODAL: BrandList = [Nobix];
export const BRANDS_WITH_HIDDEN_STORE_PINS_ON_DELIVERY: BrandList = [Nobix];
/**
 * Despite its name, a store's address links to its details in the check-in sheet and in the warning about a far-away
 * store.
 */
export const BRANDS_WITH_LOCATION_DETAILS_SCREEN: BrandList = [ZAQ, Nobix];
/** While no store is chosen, the locations screen can explain restaurants with and without table service. */
export const BRANDS_WITH_LOCATION_SERVICE_DETAILS: BrandList = [ZAQ];
/** The button checks whether a restaurant delivers to the phone's position. */
export const BRANDS_WITH_MY_LOCATION_AT_DELIVERY_TAB: BrandList = [ZAQ, Nobix];
/** A link switches between pickup and delivery. No effect for ZAQ, which always shows both tabs. */
export const BRANDS_WITH_ORDER_OPTION_TOGGLER: BrandList = [ZAQ, Nobix];
/** A store's details have buttons for pickup and delivery if they were opened from the list of stores. */
export const BRANDS_WITH_PICKUP_AND_DELIVERY_CTA_LOCATION_DETAILS: BrandList = [Mervos];
/** The toast about a new delivery address says "confirmed", and not "updated". */
export const BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE: BrandList = [Nobix];
export const SHOULD_CLEAN_SEARCH_VALUE_ON_TAB_CHANGE: BrandList = [ZAQ, Nobix];
export const TAP_LIST_ENABLED: BrandList = [ZAQ];
