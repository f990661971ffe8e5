export * from './AddFavorite';
export * from './GroupSelectorList';
export * from './ImageWithBackground';
export * from './locationSearch/LocationSearchField';
export { LocationSearchField as SearchBar } from './locationSearch/LocationSearchField';
export * from './OutsidePress';
export * from './PromotionBanner';
export * from './pickupDate/PickupDate';
export * from './pickupDate/PickupField';
