import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The pricing request carries the customer id. */
export const BRANDS_WITH_CUSTOMER_ID_TALLY_BODY: FeatureList = [Nobix];
/** The pricing request carries the extended discount payload. */
export const BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY: FeatureList = [Nobix];
/** A pickup order's body takes its instructions from the pickup instructions chosen by the store's go-location flag. */
export const BRANDS_WITH_GO_LOCATION: FeatureList = [ZAQ];
/** The pricing request leaves out bag lines that have unavailable modifiers. */
export const BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS: FeatureList = [Mervos, ZAQ];
/** Pricing and order bodies carry the delivery address's coordinates. */
export const BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY: FeatureList = [Nobix];
/** The pricing call asks to filter discounts by success; checkout and bag changes use the filtered list. */
export const BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING: FeatureList = [Nobix];
/** Back-end requests carry the order-ahead channel header. */
export const BRAND_WITH_OA_HEADER: FeatureList = [Mervos, ZAQ, Nobix];
/** The order body carries the device's IP address. */
export const IP_ADDRESS_IN_ORDER_BODY: FeatureList = [Nobix];
/** Default modifiers are priced 0 in pricing bodies and in the bag discount listener. */
export const SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO: FeatureList = [Mervos, Nobix];
/** Combo child products are reshaped for the pricing request body. */
export const SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY: FeatureList = [Nobix];
/** The pricing request's products include discount data. */
export const TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA: FeatureList = [Nobix];
/** The core's version-4 order handling. */
export const USE_ORDER_V4: FeatureList = [Mervos, ZAQ, Nobix];
