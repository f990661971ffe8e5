import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

export const BRANDS_WITH_AVATAR: BrandList = [Nobix];
/** Despite its name, the account screen refetches the profile when it opens. */
export const BRANDS_WITH_CUSTOMER_DATA_FETCH_ON_APP_LAUNCH: BrandList = [Nobix];
/**
 * Shows a saved date of birth without a date picker. `BRANDS_WITH_UPDATE_DOB_ENABLED` decides whether it can be edited.
 */
export const BRANDS_WITH_DOB_DISABLED: BrandList = [ZAQ];
/** The phone number is marked as required. Other brands require it, too. */
export const BRANDS_WITH_REQUIRED_PHONE: BrandList = [ZAQ, Nobix];
/** The change-password sheets have a short line above their titles, such as "Check Your Inbox". */
export const BRANDS_WITH_SUBHEADER_ON_PASS_CHANGE: BrandList = [Nobix];
/** The customer can change a saved date of birth. */
export const BRANDS_WITH_UPDATE_DOB_ENABLED: BrandList = [Nobix];
export const BRANDS_WITH_ZIP_CODE: BrandList = [Nobix];
/** The profile has headings in the typeface MervosSirloin. */
export const PROFILE_HEADER_FONT: BrandList = [Mervos];
/** After a sign-out, the app can also ask the next customer whether they want notifications. */
export const SHOULD_SET_PUSH_STATE_ON_LOGOUT_BRANDS: BrandList = [Nobix];
