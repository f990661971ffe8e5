import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { SuggestionsByKind } from '../../../utils/offers/dealSuggestions';
import { useStableWhilePressing } from '../StableLinesProvider';

/** Keyed by the kind of suggestion. For example, `metDeal` is a deal that the bag already fulfills. */
export function useActiveAutoSuggestion(): SuggestionsByKind {
  const suggestion = useTimeDependentSelector(select.bag.activeSuggestion);
  // A new suggestion above a line could move the line's buttons while the customer presses them.
  const steady = useStableWhilePressing(suggestion);
  const hasDeal = useAppSelector((state) => select.bag.appliedDiscounts(state).length > 0);
  // If a deal is applied, the old suggestion could offer this deal again.
  return hasDeal ? suggestion : steady;
}
