import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The profile shows an avatar. */
export const BRANDS_WITH_AVATAR: BrandList = [Nobix];
/**
 * The account screen refetches the customer's profile when it opens. Despite the name, this list has no effect at the
 * app's launch.
 */
export const BRANDS_WITH_CUSTOMER_DATA_FETCH_ON_APP_LAUNCH: BrandList = [Nobix];
/**
 * The profile shows a saved date of birth ("DOB") in a text field, without a date picker. This list doesn't decide
 * whether customers can edit the date: see `BRANDS_WITH_UPDATE_DOB_ENABLED`.
 */
export const BRANDS_WITH_DOB_DISABLED: BrandList = [ZAQ];
/** The profile marks the phone number as required. Other brands require it, too, but without the mark. */
export const BRANDS_WITH_REQUIRED_PHONE: BrandList = [ZAQ, Nobix];
/** The change-password sheets have a short line ("subheader") above their titles, such as "Check Your Inbox". */
export const BRANDS_WITH_SUBHEADER_ON_PASS_CHANGE: BrandList = [Nobix];
/** The customer can change a saved date of birth. For other brands, its field is disabled. */
export const BRANDS_WITH_UPDATE_DOB_ENABLED: BrandList = [Nobix];
/** The profile has a field for the zip code. */
export const BRANDS_WITH_ZIP_CODE: BrandList = [Nobix];
/** The brands whose profile has headings in the typeface MervosSirloin. */
export const PROFILE_HEADER_FONT: BrandList = [Mervos];
/** After a sign-out, the app can also ask the next customer whether they want notifications. */
export const SHOULD_SET_PUSH_STATE_ON_LOGOUT_BRANDS: BrandList = [Nobix];
