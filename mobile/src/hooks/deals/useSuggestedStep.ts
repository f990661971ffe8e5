import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useCountdownTimer } from '../time/useCountdownTimer';
import { NOTHING_TO_SELECT, type SuggestedStep, suggestedStep } from './suggestedStep';

type Options = {
  /** Leave the screen when there is no deal to show, or when the in-store code that locks the deal runs out. */
  closesScreen?: boolean;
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

/** Only from the front: a back step from a covered screen would close the one that covers it. */
function useGoBackOnce(isDue: boolean) {
  const navigation = useNavigation();
  const hasLeft = useRef(false);

  useFocusEffect(() => {
    if (!isDue || hasLeft.current) return;
    hasLeft.current = true;
    navigation.goBack();
  });
}

/** What is left to choose for the customer's deal with this id, or else for the applied promo code. */
export function useSuggestedStep(dealId?: string, { closesScreen = false }: Options = {}): SuggestedStep {
  const deal = useAppSelector(select.bag.dealById(dealId));
  const bagIds = useAppSelector(select.bag.flatValidBagItemsWithoutChildItems);
  const products = useAppSelector(select.menu.products);
  const hasNoDeal = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG) && !dealId;

  const codeRunsOut = useCodeRunsOut(closesScreen);
  useGoBackOnce(closesScreen && (hasNoDeal || (codeRunsOut && !!deal?.isLocked)));

  if (hasNoDeal) return { ...NOTHING_TO_SELECT, isDealFulfilled: true };
  return suggestedStep(deal, bagIds, products);
}
