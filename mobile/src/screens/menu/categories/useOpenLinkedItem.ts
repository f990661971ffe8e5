import type { StoreState } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useAppSelector } from '../../../store/hooks';
import { placeInMenu } from '../../../store/placeInMenu';
import { isAtFirstScreen, openMenu, openTab } from '../../../utils/navigation/openTab';

/** Opens what a link has named before the menu had it, unless the customer has gone to another page meanwhile. */
export function useOpenLinkedItem({ route, navigation }: ScreenProps<'MENU'>) {
  const { getState } = useStore<StoreState>();
  const linkedItem = route.params?.productNavObj;
  const isFocused = useIsFocused();
  const isPlaceKnown = useAppSelector((state) => !!linkedItem && !placeInMenu(linkedItem, state).params);

  useEffect(() => {
    if (!linkedItem) return;
    if (isPlaceKnown && isFocused) {
      const place = placeInMenu(linkedItem, getState());
      // The customer has the menu before them by now, and stays there when it lacks what the link names.
      if (place.tab === 'MENU_STACK') openTab(place);
      else openMenu();
    } else if (!isFocused && !isAtFirstScreen('MENU_STACK')) {
      navigation.setParams({ productNavObj: undefined });
    }
  }, [linkedItem, isPlaceKnown, isFocused, getState, navigation]);
}
