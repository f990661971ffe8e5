import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useCountdownTimer } from '../time/useCountdownTimer';
import { getSuggestedStep, NOTHING_TO_SELECT, type SuggestedStep } from './suggestedStep';

type Options = {
  /** Closes the screen, for example when the deal's code for the cashier expires. */
  closesScreen?: boolean;
  /** True if the bag only suggests the deal, and it isn't applied yet. */
  isSuggestion?: boolean;
};

/** False if the code for the cashier had already expired when the screen opened. */
function useCodeRunsOut(isWatched: boolean): boolean {
  const expiry = useAppSelector((state) =>
    isWatched ? select.user.userRewards(state).instoreRedemptionOffer?.expirationDateTime : undefined,
  );
  const secondsLeft = useCountdownTimer(expiry);
  const [wasRunning, setWasRunning] = useState(false);
  if (secondsLeft && !wasRunning) setWasRunning(true);
  return !!expiry && wasRunning && secondsLeft !== undefined && secondsLeft <= 1;
}

export function useSuggestedStep(dealId?: string, { closesScreen = false, isSuggestion }: Options = {}): SuggestedStep {
  const navigation = useNavigation();
  // The deal can come from the bag's promo code. `select.user.offerById` wouldn't always find such a deal.
  const deal = useAppSelector(select.bag.dealById(dealId));
  const bagIds = useAppSelector(isSuggestion ? select.bag.productIdsForSuggestions : select.bag.productIdsForDeals);
  const products = useAppSelector(select.menu.products);
  const hasNoDeal = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG) && !dealId;

  const codeRunsOut = useCodeRunsOut(closesScreen);
  useFocusEffect(() => {
    if (closesScreen && (hasNoDeal || (codeRunsOut && deal?.isLocked))) navigation.goBack();
  });

  if (hasNoDeal) return { ...NOTHING_TO_SELECT, isDealFulfilled: true };
  return getSuggestedStep(deal, bagIds, products);
}
