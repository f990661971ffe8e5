import { isDeepEqual } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useStableWhilePressing } from '../StableLinesProvider';

/**
 * Returns the deal to suggest in the bag, for example `{ metDeal: suggestion }`, or `{}`. For the meaning of the keys,
 * see `SuggestionsByKind`.
 */
export function useActiveAutoSuggestion() {
  const suggestion = useAppSelector(select.bag.activeSuggestion, isDeepEqual);
  // Delay a new suggestion while the customer presses a line's buttons, because it would move the buttons. If a deal is
  // applied, its old suggestion must disappear at once.
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  return hasDeal ? suggestion : steady;
}
