/**
 * If a button in an in-app campaign has this `campaign_type`, it opens the deals. For brands without a deals tab, it
 * opens the rewards.
 */
export const DEALS = 'DEALS';
/** The navigation type of a deep link in an in-app campaign. The app itself only opens links of this type. */
export const DEEP_LINK = 'deep_linking';
/** The categories of the marketing cards ("content cards") that home shows in its two carousels. */
export const MOE_CARD_CATEGORIES = ["What's New", 'Explore More'] as const;
/**
 * The two kinds of link on a marketing card ("content card"). The first is a deep link, which opens a page of the app.
 * The second is any other link, such as a web page.
 */
export const MOE_CARD_NAV_TYPE = ['DEEPLINK', 'RICHLANDING'] as const;
