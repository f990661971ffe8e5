import { MOENGAGE_CARDS_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import type { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { handleCTAClick } from './contentCardsService';

export const useIsContentCard = (tile?: MarketingTile) => useOptimizelyDecision(MOENGAGE_CARDS_FLAG) && !!tile?.card;

/** `routeName` is for analytics. */
export function useTileAction(tile: MarketingTile, routeName: ERouteNames): () => void {
  const isContentCard = useIsContentCard(tile);
  const followCallToAction = useNavigationHandlerFromAPIData(routeName, tile.primaryCTAAction);
  return isContentCard && tile.primaryCTAAction ? () => handleCTAClick(tile) : followCallToAction;
}
