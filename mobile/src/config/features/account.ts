import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The profile shows an avatar. */
export const BRANDS_WITH_AVATAR: FeatureList = [Nobix];
/** The account screen fetches the customer's data again when it opens. */
export const BRANDS_WITH_CUSTOMER_DATA_FETCH_ON_APP_LAUNCH: FeatureList = [Nobix];
/** The profile's date-of-birth field is disabled. */
export const BRANDS_WITH_DOB_DISABLED: FeatureList = [ZAQ];
/** The profile's phone number is required. */
export const BRANDS_WITH_REQUIRED_PHONE: FeatureList = [ZAQ, Nobix];
/** The change-password screens show a subheader. */
export const BRANDS_WITH_SUBHEADER_ON_PASS_CHANGE: FeatureList = [Nobix];
/** The profile's date of birth can be changed. */
export const BRANDS_WITH_UPDATE_DOB_ENABLED: FeatureList = [Nobix];
/** The profile and the phone form have a zip code field. */
export const BRANDS_WITH_ZIP_CODE: FeatureList = [Nobix];
/** The profile header uses its own font. */
export const PROFILE_HEADER_FONT: FeatureList = [Mervos];
/** Sign-out sets the push-notification state. */
export const SHOULD_SET_PUSH_STATE_ON_LOGOUT_BRANDS: FeatureList = [Nobix];
