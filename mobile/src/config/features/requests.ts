import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

// In this file, "tally" means the request for the bag's price, or its response.

/**
 * The body of the pricing request ("tally") contains the id of a signed-in customer, but only with the new order system
 * (`newOMSMigrationFlagEnabled`).
 */
export const BRANDS_WITH_CUSTOMER_ID_TALLY_BODY: BrandList = [Nobix];
/** The pricing request can also contain automatic discounts, which need no deal or promo code. */
export const BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY: BrandList = [Nobix];
/**
 * The pickup instructions in the order request depend on whether the store has table service. Stores without it are
 * called "go" locations.
 */
export const BRANDS_WITH_GO_LOCATION: BrandList = [ZAQ];
/** The pricing request and the order leave out the sold-out extras of a dish. */
export const BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS: BrandList = [Mervos, ZAQ];
/**
 * In requests for prices and orders, the delivery address also contains the restaurant's coordinates (not the
 * customer's).
 */
export const BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY: BrandList = [Nobix];
/**
 * A price response ("tally") can also contain discounts that couldn't be applied to the order. The app ignores these
 * discounts.
 */
export const BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING: BrandList = [Nobix];
/**
 * Requests to the back end contain this app's name in the header `CORV-CHANNEL`, such as "OA_APP_IOS" ("OA": order
 * ahead). The name comes from the build setting `OA_APP_CARRY_IOS` or `OA_APP_CARRY_AND`. If it is empty, the header is
 * omitted.
 */
export const BRAND_WITH_OA_HEADER: BrandList = [Mervos, ZAQ, Nobix];
/** The request that places an order contains the phone's IP address. */
export const IP_ADDRESS_IN_ORDER_BODY: BrandList = [Nobix];
/** In requests for prices and discounts, default modifiers have the price 0, because the dish's price includes them. */
export const SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO: BrandList = [Mervos, Nobix];
/** In requests for prices and orders, the items of a combo contain only the fields that the back end needs. */
export const SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY: BrandList = [Nobix];
/**
 * Despite the name, the pricing request contains regular prices. The back end subtracts the discounts. Other brands
 * send reduced prices, such as for happy hour.
 */
export const TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA: BrandList = [Nobix];
/** Orders are sent to version 4 of the order endpoint. */
export const USE_ORDER_V4: BrandList = [Mervos, ZAQ, Nobix];
