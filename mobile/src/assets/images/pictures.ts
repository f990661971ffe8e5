// Always set a size when you show one of these pictures. Otherwise, the picture is shown too large.

export { default as ZAQAccountBanner } from './Account/zaqAccountBanner.png';
export { default as BagBackground } from './EmptyContainer/bag_background.png';
export { default as EmptyDealsContainer } from './EmptyContainer/empty_deals_container.png';
export { default as NobixBagEmptyContainer } from './EmptyContainer/nobix_bag_empty_container.png';

export { default as BrandMFAImageBackground } from './MFA/mfa_background.png';
export { default as BannerIcon } from './MyTeams/banner-icon.png';
export { default as Earn50PointsImage } from './MyTeams/earn50points.png';
export { default as OrderBannerZAQ } from './Orders/background-zaq.png';
export { default as RewardsIcon } from './PDPage/rewards_icon.png';
export { default as MervosPlaceholder } from './Placeholder/mervos_placeholder.png';

export { default as NobixPlaceholder } from './Placeholder/nobix_placeholder.png';
export { default as NobixBGAuth0Placeholder } from './Placeholder/nobix-background-auth0.png';
export { default as ZAQPlaceholder } from './Placeholder/zaq_placeholder.png';
export { default as ChangeLocationIcon } from './Rewards/change_location_icon.png';
export { default as CheckInFailureIcon } from './Rewards/checkin_failure_icon.png';
export { default as CheckInFinishedIcon } from './Rewards/checkin_finished_icon.png';
export { default as CheckInPendingIcon } from './Rewards/checkin_pending_icon.png';
export { default as NobixRewardsPlaceholder } from './Rewards/nobix_rewards_placeholder.png';
export { default as RewardsRoasterPlaceholder } from './Rewards/roaster-placeholder.png';
export { default as ScoreRewardsBG } from './Rewards/score-rewards-bg.png';
export { default as SuccessfulScan } from './Rewards/successful_scan.png';
export { default as TKRBaseTierBG } from './Rewards/tkr-base-tier-bg.png';
export { default as TKREliteTierBG } from './Rewards/tkr-elite-tier-bg.png';

export { default as UnsuccessfulScan } from './Rewards/unsuccessful_scan.png';
