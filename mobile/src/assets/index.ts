export * from './animations/bigFlame';
export * from './animations/favoriteIcon';
export * from './animations/loaderAnimation';
export * from './animations/spinners';
export * from './images/brandImages';
export * from './images/brandPins';
export * from './images/drawings/checkIn';
export * from './images/drawings/emptyStates';
export {
  LogoNobix,
  LogoZAQ,
  VerifierLogoMervos,
  VerifierLogoNobix,
  VerifierLogoZAQ,
  ZaqTextLogo,
} from './images/drawings/logos';
export * from './images/drawings/pointers';
export * from './images/drawings/rewards';
export * from './images/drawings/signs';
export * from './images/FavoriteIcon/hearts';
export { AmexIcon, DiscoverIcon, MastercardIcon, VisaCheckIcon, VisaIcon } from './images/payment/pictures';
export * from './images/pictures';
export * from './images/unused';
