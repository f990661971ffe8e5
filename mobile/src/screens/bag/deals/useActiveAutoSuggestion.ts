import { isDeepEqual } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useStableWhilePressing } from '../PressTracker';

/**
 * Returns the deal that the bag suggests, in a record whose key is the kind of suggestion, such as `metDeal`. While the
 * customer presses a line's buttons, no new suggestion appears, because it would move the buttons.
 */
export function useActiveAutoSuggestion() {
  const suggestion = useAppSelector(select.bag.activeSuggestion, isDeepEqual);
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  return hasDeal ? suggestion : steady;
}
