import type { ContentTile } from '@corvane/core';

export type HomeRouteParams = {
  HOME: undefined;
  OFFER_DETAILS: { cardId?: ContentTile['id']; item?: ContentTile };
  DELIVERY_SCREEN: { storeId: string };
};
