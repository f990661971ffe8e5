import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** What screens add to their view events. Their effects rely on the record staying the same while its values do. */
export function useDeeplinkData() {
  const isDeeplinkClicked = useAppSelector(select.deepLink.isDeeplinkClicked);
  const deeplinkParams = useAppSelector(select.deepLink.getDeeplinkParams);
  return { isDeeplinkClicked, deeplinkParams };
}
