import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns the deep link's data for analytics events. `deeplinkParams` stays the same object while its values don't
 * change, because effects depend on it.
 */
export function useDeeplinkData() {
  const isDeeplinkClicked = useAppSelector(select.deepLink.isDeeplinkClicked);
  const deeplinkParams = useAppSelector(select.deepLink.getDeeplinkParams);
  return { isDeeplinkClicked, deeplinkParams };
}
