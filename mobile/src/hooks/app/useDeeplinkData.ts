import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Effects can depend on `deeplinkParams`, which stays the same object until a new link arrives. */
export function useDeeplinkData() {
  const isDeeplinkClicked = useAppSelector(select.deepLink.isDeeplinkClicked);
  const deeplinkParams = useAppSelector(select.deepLink.getDeeplinkParams);
  return { isDeeplinkClicked, deeplinkParams };
}
