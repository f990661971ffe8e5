import { useState } from 'react';
import { useNavigationContext } from '../../../navigation/NavigationProvider';

const OWN_SCREENS = ['LOCATIONS', 'LOCATION_DETAILS', 'SHARE_LOCATION', 'HEADS_UP', 'DELIVERY_SCREEN'];

/** The screen from which the store list was opened. A look at a store's details or at a prompt does not change it. */
export function useOpenedFrom(): string | undefined {
  const { lastVisitedScreen } = useNavigationContext();
  const [openedFrom, setOpenedFrom] = useState<string>();
  if (lastVisitedScreen && lastVisitedScreen !== openedFrom && !OWN_SCREENS.includes(lastVisitedScreen)) {
    setOpenedFrom(lastVisitedScreen);
  }
  return openedFrom;
}
