import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useOnceWhenFocused } from '../screen/useOnceWhenFocused';

/** For a screen that shows the points. An order or a check-in changes them, also while the screen is in front. */
export function useReloadOutdatedPoints(load: () => unknown): void {
  const areOutdated = useAppSelector((state) => select.user.userRewards(state).arePointsOutdated);
  useOnceWhenFocused(areOutdated, () => load());
}
