/** The `campaign_type` that opens the deals, or the rewards if the brand has no deals tab. */
export const DEALS = 'DEALS';
/** `openCampaignLink` ignores links with any other `type`. */
export const DEEP_LINK = 'deep_linking';
/** Home shows MoEngage's cards ("MOE") of these categories in its two carousels. */
export const MOE_CARD_CATEGORIES = ["What's New", 'Explore More'] as const;
/** `RICHLANDING` is any link that isn't a deep link. */
export const MOE_CARD_NAV_TYPE = ['DEEPLINK', 'RICHLANDING'] as const;
