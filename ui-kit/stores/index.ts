export * from './EPickUpOptions';
export type { StoreOpeningStatus } from './StoreDetailLines';
export * from './StoreListItemCard';
export * from './StoreLocationCard';
export type { StoreCardStatus, StoreLocationCardProps, StoreStatusConsumerProps } from './StoreLocationCardProps';
export * from './StoreStatusMessage';
export {
  DEFAULT_STORE_LOCATION_CARD_CLOSED_NOW_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_CLOSING_SOON_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_NOT_CLOSED_NOW_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_NOT_CLOSING_SOON_ICON_COLOR,
  DEFAULT_STORE_LOCATION_CARD_STATUS_MESSAGES,
  EStoreLocationCardComponents,
  useStoreLocationCardConfig,
  useStoreStatusMessageStylesConfig,
} from './storeLocationCardConfig';
export { pickStoreStatusMessageStyles, useStoreLocationCardStyles } from './storeLocationCardStyles';
