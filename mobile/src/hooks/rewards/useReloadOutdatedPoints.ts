import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useOnceWhenFocused } from '../screen/useOnceWhenFocused';

/**
 * Reloads the points after an order or a check-in, which may have changed them. Use this on screens that show the
 * points.
 */
export function useReloadOutdatedPoints(load: () => unknown): void {
  const areOutdated = useAppSelector((state) => select.user.userRewards(state).arePointsOutdated);
  useOnceWhenFocused(areOutdated, () => load());
}
