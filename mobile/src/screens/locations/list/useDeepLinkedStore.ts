import type { StoreInfo } from '@corvane/core';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { loadStoreFromLink } from '../../../store/loadStoreFromLink';
import { select } from '../../../store/select/select';
import { showSearchFailure } from '../search/storeSearches';

/** Opens the details of a deep link's restaurant. The pickup button there calls `pick`. */
export function useDeepLinkedStore(locationId: string | undefined, pick: (store: StoreInfo) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'LOCATIONS'>['navigation']>();
  const isFocused = useIsFocused();
  const stored = useAppSelector(select.store.deeplinkStore);
  const item = locationId && stored?.storeId === locationId ? stored : undefined;

  useEffect(() => {
    if (!locationId || item) return;
    void dispatch(loadStoreFromLink(locationId)).then(({ error }) => error && showSearchFailure(error));
  }, [dispatch, item, locationId]);

  useEffect(() => {
    // `isFocused` is stale if another screen has opened since the last render.
    if (!item || !isFocused || !navigation.isFocused()) return;
    navigation.setParams({ deeplinkLocationId: undefined });
    navigation.navigate('LOCATION_DETAILS', { item, primaryOption: true, navigateToMenu: () => pick(item) });
  }, [isFocused, item, navigation, pick]);
}
