import { isDeepEqual } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useStableWhilePressing } from '../PressTracker';

/**
 * Returns the deal that the bag suggests. While the customer presses buttons of the lines, no new suggestion appears,
 * because it would move these buttons.
 */
export function useActiveAutoSuggestion() {
  const suggestion = useAppSelector(select.bag.activeSuggestion, isDeepEqual);
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  return hasDeal ? suggestion : steady;
}
