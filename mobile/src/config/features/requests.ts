import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** With the new order system (`newOMSMigrationFlagEnabled`), price requests contain a member's id. */
export const BRANDS_WITH_CUSTOMER_ID_TALLY_BODY: BrandList = [Nobix];
/** The price request can also contain automatic discounts. */
export const BRANDS_WITH_EXTENDED_DISCOUNT_PAYLOAD_FOR_TALLY: BrandList = [Nobix];
/** The pickup instructions depend on whether the store has table service. "Go" locations have none. */
export const BRANDS_WITH_GO_LOCATION: BrandList = [ZAQ];
/** Price requests and orders leave out the sold-out extras of a dish. */
export const BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS: BrandList = [Mervos, ZAQ];
/** A delivery's requests contain the restaurant's coordinates, not the customer's. */
export const BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY: BrandList = [Nobix];
/** Ignores discounts that couldn't be applied to the order. */
export const BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING: BrandList = [Nobix];
/** The header `CORV-CHANNEL`, such as "OA_APP_IOS". Its value comes from `OA_APP_CARRY_IOS` or `OA_APP_CARRY_AND`. */
export const BRAND_WITH_OA_HEADER: BrandList = [Mervos, ZAQ, Nobix];
export const IP_ADDRESS_IN_ORDER_BODY: BrandList = [Nobix];
/** Requests contain default modifiers with the price 0, because the dish's price includes them. */
export const SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO: BrandList = [Mervos, Nobix];
/** The items of a combo contain only the fields that the back end needs. */
export const SHOULD_TRANSFORM_CHILD_PRODUCTS_FOR_TALLY_REQUEST_BODY: BrandList = [Nobix];
/**
 * Despite its name, the price request contains regular prices. Other brands send reduced ones, such as for happy hour.
 */
export const TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA: BrandList = [Nobix];
export const USE_ORDER_V4: BrandList = [Mervos, ZAQ, Nobix];
