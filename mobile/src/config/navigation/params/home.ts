import type { MarketingTile } from '../../../utils/marketing/MarketingTile';

export type HomeRouteParams = {
  HOME: undefined;
  /** Without `item`, the screen shows the marketing tile with the id `cardId`. */
  OFFER_DETAILS: { cardId?: MarketingTile['id']; item?: MarketingTile };
  HOME_ONBOARDING: { onClose?: () => void } | undefined;
  ONBOARDING_COMPLETED: { onSubmit?: () => void } | undefined;
  DELIVERY_SCREEN: { storeId: string };
};
