import { isDeepEqual } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useStableWhilePressing } from '../PressTracker';

/** The bag's one suggested deal. Another one waits until the customer has stopped pressing, since it moves the lines. */
export function useActiveAutoSuggestion() {
  const suggestion = useAppSelector(select.bag.activeSuggestion, isDeepEqual);
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  return hasDeal ? suggestion : steady;
}
