import type { StoreState } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { findMenuTarget } from '../../../store/findMenuTarget';
import { useAppSelector } from '../../../store/hooks';
import { isAtFirstScreen, openMenu, openTab } from '../../../utils/navigation/openTab';

/** Opens the route parameter `productNavObj`, such as a deep link's target, when the menu has loaded. */
export function useOpenLinkedItem({ route, navigation }: ScreenProps<'MENU'>) {
  const { getState } = useStore<StoreState>();
  const linkedItem = route.params?.productNavObj;
  const isFocused = useIsFocused();
  const isPlaceKnown = useAppSelector((state) => !!linkedItem && !findMenuTarget(linkedItem, state).params);

  useEffect(() => {
    if (!linkedItem) return;
    if (isPlaceKnown && isFocused) {
      const place = findMenuTarget(linkedItem, getState());
      if (place.tab === 'MENU_STACK') openTab(place);
      // If the menu lacks the linked item, `place` can be the home tab.
      else openMenu();
    } else if (!isFocused && !isAtFirstScreen('MENU_STACK')) {
      // Another menu page or tab is open now, so the linked item must not open when the customer returns.
      navigation.setParams({ productNavObj: undefined });
    }
  }, [linkedItem, isPlaceKnown, isFocused, getState, navigation]);
}
