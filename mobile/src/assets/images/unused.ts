// Nothing in the app uses these names. They are kept as public exports of `assets/index.ts`.

export { default as BeerImage } from './ExploreMore/beerImage.png';

export { default as LogoMervos } from './logo_mervos.png';

export { default as BannerBackground } from './MainBanner/banner-background.png';

export { default as NobixHomeBannerPlaceholder } from './Placeholder/nobix_home_banner_placeholder.png';

export { default as TKRRedeemPointsBG } from './Rewards/tkr-redeem-points-bg.png';

export { default as UserRewardsHeaderBackground } from './Rewards/user_rewards_header_background.png';
