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
  const named = route.params?.productNavObj;
  const isFocused = useIsFocused();
  const isPlaceKnown = useAppSelector((state) => !!named && !placeInMenu(named, state).params);

  useEffect(() => {
    if (!named) return;
    if (isPlaceKnown && isFocused) {
      const place = placeInMenu(named, getState());
      // The customer has the menu before them by now, and stays there when it lacks what the link names.
      if (place.tab === 'MENU_STACK') openTab(place);
      else openMenu();
    } else if (!isFocused && !isAtFirstScreen('MENU_STACK')) {
      navigation.setParams({ productNavObj: undefined });
    }
  }, [named, isPlaceKnown, isFocused, getState, navigation]);
}
