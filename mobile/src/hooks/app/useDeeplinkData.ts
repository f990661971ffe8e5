import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns the latest deep link's data for analytics. `deeplinkParams` stays the same object until a new link arrives,
 * so effects can depend on it.
 */
export function useDeeplinkData() {
  const isDeeplinkClicked = useAppSelector(select.deepLink.isDeeplinkClicked);
  const deeplinkParams = useAppSelector(select.deepLink.getDeeplinkParams);
  return { isDeeplinkClicked, deeplinkParams };
}
