/** The `campaign_type` of an in-app campaign that opens the deals, or the rewards if the brand has no deals tab. */
export const DEALS = 'DEALS';
/** The `type` of a campaign link that the app opens. `openCampaignLink` ignores links with any other `type`. */
export const DEEP_LINK = 'deep_linking';
/**
 * The categories of the marketing cards from the service MoEngage ("MOE"). Home shows these cards in its two carousels.
 */
export const MOE_CARD_CATEGORIES = ["What's New", 'Explore More'] as const;
/** The two kinds of link on a marketing card from MoEngage. `RICHLANDING` is any link that isn't a deep link. */
export const MOE_CARD_NAV_TYPE = ['DEEPLINK', 'RICHLANDING'] as const;
