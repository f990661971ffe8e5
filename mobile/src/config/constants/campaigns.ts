/** The `campaign_type` of an in-app campaign that opens the deals, or the rewards for brands without a deals tab. */
export const DEALS = 'DEALS';
/** The navigation type of an in-app campaign whose link goes through the deep-link service. */
export const DEEP_LINK = 'deep_linking';
/** The categories of the marketing cards ("content cards") that home shows in its first and second block. */
export const MOE_CARD_CATEGORIES = ["What's New", 'Explore More'] as const;
/**
 * The two kinds of link on a content card: one that the deep-link service opens inside the app, and one that the system
 * opens, such as a web page.
 */
export const MOE_CARD_NAV_TYPE = ['DEEPLINK', 'RICHLANDING'] as const;
