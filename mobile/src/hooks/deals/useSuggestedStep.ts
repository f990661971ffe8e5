import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useCountdownTimer } from '../time/useCountdownTimer';
import { getSuggestedStep, NOTHING_TO_SELECT, type SuggestedStep } from './suggestedStep';

type Options = {
  /** Leave the screen when there is no deal to show, or when the in-store code that locks the deal runs out. */
  closesScreen?: boolean;
  /** The bag suggests the deal, and does not hold it yet. */
  isSuggestion?: boolean;
};

/** A code that had run out before the hook saw it does not count. */
function useCodeRunsOut(isWatched: boolean): boolean {
  const expiry = useAppSelector((state) =>
    isWatched ? select.user.userRewards(state).instoreRedemptionOffer?.expirationDateTime : undefined,
  );
  const secondsLeft = useCountdownTimer(expiry);
  const [wasRunning, setWasRunning] = useState(false);
  if (secondsLeft && !wasRunning) setWasRunning(true);
  return !!expiry && wasRunning && secondsLeft !== undefined && secondsLeft <= 1;
}

/** What is left to choose for the customer's deal with this id, or else for the applied promo code. */
export function useSuggestedStep(dealId?: string, { closesScreen = false, isSuggestion }: Options = {}): SuggestedStep {
  const navigation = useNavigation();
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
