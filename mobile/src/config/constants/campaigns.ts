/** The `campaign_type` of an in-app campaign that opens the deals. */
export const DEALS = 'DEALS';
/** The navigation type of an in-app campaign whose link goes through the deep-link service. */
export const DEEP_LINK = 'deep_linking';
/** Of the content cards in home's first and second block. */
export const MOE_CARD_CATEGORIES = ["What's New", 'Explore More'] as const;
/** A content card's link opens through the deep-link service (first) or the system (second). */
export const MOE_CARD_NAV_TYPE = ['DEEPLINK', 'RICHLANDING'] as const;
