export type DealsRouteParams = {
  DEALS_LIST: undefined;
};
