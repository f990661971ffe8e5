import { MOENGAGE_CARDS_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import type { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { handleCTAClick } from './contentCardsService';

/** True if the tile is a marketing card from MoEngage, and the flag for such cards is on. */
export const useIsContentCard = (tile?: MarketingTile) => useOptimizelyDecision(MOENGAGE_CARDS_FLAG) && !!tile?.card;

/** Returns a function that runs the action of a marketing tile's main button. `routeName` is for analytics. */
export function useTileAction(tile: MarketingTile, routeName: ERouteNames): () => void {
  const isContentCard = useIsContentCard(tile);
  const followCallToAction = useNavigationHandlerFromAPIData(routeName, tile.primaryCTAAction);
  return isContentCard && tile.primaryCTAAction ? () => handleCTAClick(tile) : followCallToAction;
}
