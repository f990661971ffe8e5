import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigationRef } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { useIsOnlineOrderingAvailable } from '../../../hooks/stores/useIsOnlineOrderingAvailable';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isBagEmpty } from '../bagSelectors';

/** Says once for each visit of the bag that the chosen restaurant takes no online orders. */
export function useOrderingDisabledAlert() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const storeId = useAppSelector(select.user.storeId);
  const isEmpty = useAppSelector(isBagEmpty);
  const takesOrdersAhead = useAppSelector(select.user.orderAheadAvailable);
  const isSwitchedOn = useAppSelector((state) => select.applicationConfig.configSelector(state).enableOA);
  const { isAvailable, phoneNumberFormatted } = useIsOnlineOrderingAvailable();
  const isDue = !!storeId && (!isSwitchedOn || (!isEmpty && !(isAvailable && takesOrdersAhead)));
  const explainedStoreId = useRef<string>(undefined);

  useEffect(() => {
    if (!isDue || !isFocused || !navigation.isFocused() || explainedStoreId.current === storeId) return;
    explainedStoreId.current = storeId;
    navigation.navigate(EModalScreens.ORDERING_DISABLED_MODAL, { phoneNumberFormatted });
  }, [isDue, isFocused, storeId, phoneNumberFormatted, navigation]);

  // The alert itself takes the focus too, and must not count as the end of the visit.
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        const inFront = navigationRef.current?.getCurrentRoute()?.name;
        if (inFront !== EModalScreens.ORDERING_DISABLED_MODAL) explainedStoreId.current = undefined;
      }),
    [navigation],
  );
}
