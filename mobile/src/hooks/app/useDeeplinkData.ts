import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns the latest deep link's data for analytics. Effects can depend on `deeplinkParams`, because it stays the same
 * object.
 */
export function useDeeplinkData() {
  const isDeeplinkClicked = useAppSelector(select.deepLink.isDeeplinkClicked);
  const deeplinkParams = useAppSelector(select.deepLink.getDeeplinkParams);
  return { isDeeplinkClicked, deeplinkParams };
}
