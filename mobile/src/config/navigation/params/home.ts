export type HomeRouteParams = {
  HOME: undefined;
  DELIVERY_SCREEN: { storeId: string };
};
