import type { MarketingTile } from '../../../utils/marketing/MarketingTile';

export type HomeRouteParams = {
  HOME: undefined;
  /** Without an `item`, the screen shows the "explore more" tile with the id `cardId`. */
  OFFER_DETAILS: { cardId?: MarketingTile['id']; item?: MarketingTile };
  HOME_ONBOARDING: { onClose?: () => void } | undefined;
  ONBOARDING_COMPLETED: { onSubmit?: () => void } | undefined;
  DELIVERY_SCREEN: { storeId: string };
};
