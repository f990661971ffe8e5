import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * The pricing request contains the customer id. (In the names below, "tally" stands for this request, which returns the
 * price of the bag.)
 */
export const BRANDS_WITH_CUSTOMER_ID_TALLY_BODY: FeatureList = [Nobix];
/** The discounts in the pricing request include the automatic ones. */
export const BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY: FeatureList = [Nobix];
/** An order's pickup instructions depend on whether the store is a "go" location, which is for takeout only. */
export const BRANDS_WITH_GO_LOCATION: FeatureList = [ZAQ];
/** The pricing request and the order leave out the sold-out extras of a dish. */
export const BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS: FeatureList = [Mervos, ZAQ];
/** In requests for prices and orders, a delivery address includes its coordinates. */
export const BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY: FeatureList = [Nobix];
/** Of the discounts in a pricing response, the app keeps only those that were applied successfully. */
export const BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING: FeatureList = [Nobix];
/** Requests to the back end name the order-ahead channel in the header `CORV-CHANNEL`. */
export const BRAND_WITH_OA_HEADER: FeatureList = [Mervos, ZAQ, Nobix];
/** The order body carries the device's IP address. */
export const IP_ADDRESS_IN_ORDER_BODY: FeatureList = [Nobix];
/** In requests for prices and discounts, default modifiers have the price 0. */
export const SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO: FeatureList = [Mervos, Nobix];
/**
 * Pricing requests and orders contain only the needed fields of each item in a combo. For other brands, they contain
 * all fields of these items. The line of the combo itself is reduced to the needed fields for every brand.
 */
export const SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY: FeatureList = [Nobix];
/** The pricing request contains the regular price of each line, because the back end subtracts the discounts itself. */
export const TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA: FeatureList = [Nobix];
/** Orders are sent to version 4 of the order endpoint. */
export const USE_ORDER_V4: FeatureList = [Mervos, ZAQ, Nobix];
