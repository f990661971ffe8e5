export type BagRouteParams = {
  SESSION_END_MODAL: { isFromBagScreen: boolean };
};
