import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useOnceWhenFocused } from '../screen/useOnceWhenFocused';

/** For screens that show the points. An order or a check-in may have changed them. */
export function useReloadOutdatedPoints(load: () => unknown): void {
  const areOutdated = useAppSelector((state) => select.user.userRewards(state).arePointsOutdated);
  useOnceWhenFocused(areOutdated, () => load());
}
