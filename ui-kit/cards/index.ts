export * from './BannerPrimary';
export * from './BannerSecondary';
export { EBannerNames } from './contentCard';
export * from './InfoCard';
