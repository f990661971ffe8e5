import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { SuggestionsByKind } from '../../../utils/offers/dealSuggestions';
import { useStableWhilePressing } from '../StableLinesProvider';

/**
 * Returns the deal that the bag suggests now, keyed by the kind of suggestion. For example, a `metDeal` is a deal that
 * the bag already fulfills. Returns `{}` if there is no suggestion.
 */
export function useActiveAutoSuggestion(): SuggestionsByKind {
  const suggestion = useTimeDependentSelector(select.bag.activeSuggestion);
  // Keep the old suggestion while the customer presses a line's buttons. A new suggestion above the line would move
  // these buttons.
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  // If a deal is applied, use the current suggestion at once. The old one could offer the applied deal again.
  return hasDeal ? suggestion : steady;
}
