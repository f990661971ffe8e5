import { queryApi } from './appStore';

export * from './appStore';
export * from './CoreProvider';
export { CHANNEL_ID, connectionMap, WEB_VIEW_HEADERS } from './connection';
export * from './hooks';
export * from './listeners/communicationModals/showCommunicationModal';
export * from './pushPermission';
export * from './select/select';

export const {
  useClearCacheQuery,
  useGetMenuDataQuery,
  useGetMenuImagesQuery,
  useGetMenuQuery,
  useGetNextAvailableTimeSlotMutation,
  useGetOfferQrCodeMutation,
  useGetTimeSlotsMutation,
  useLazyClearCacheQuery,
  useLazyGetMenuDataQuery,
  useLazyGetMenuImagesQuery,
  useLazyGetMenuQuery,
  useLazyRefreshMenuQuery,
  usePostOrderMutation,
  usePostTallyMutation,
  useRefreshMenuQuery,
  useReloadGiftCardMutation,
} = queryApi.hooks;
