import { StackActions } from '@react-navigation/native';
import { goBack, navigationRef } from '../../config/navigation/navigationRef';
import { EAppRoutes, EAppTabsRoutes, EModalScreens } from '../../config/navigation/routes';
import { whenNavigationIsReady } from '../../navigation/whenNavigationIsReady';

const CLOSED_BY_SESSION_END = new Set<string | undefined>(
  Object.values(EModalScreens).filter((name) => name !== EModalScreens.SESSION_END_MODAL),
);

function isOnBagTab(): boolean {
  const tabs = navigationRef.current?.getRootState()?.routes[0]?.state;
  return tabs?.routes[tabs.index ?? 0]?.name === EAppTabsRoutes.BAG_STACK;
}

function closeOpenModal() {
  const root = navigationRef.current?.getRootState();
  // One step back could end on the checkout of a bag that is gone.
  if (root?.routes.some(({ name }) => name === EAppRoutes.CHECKOUT_STACK))
    navigationRef.current?.dispatch({ ...StackActions.popToTop(), target: root.key });
  else if (CLOSED_BY_SESSION_END.has(navigationRef.current?.getCurrentRoute()?.name)) goBack();
}

/** Closes the open modal, and tells a customer who loses a filled bag why. */
export function announceSessionEnd({ isBagEmpty }: { isBagEmpty: boolean }): void {
  whenNavigationIsReady(() => {
    closeOpenModal();
    if (!isBagEmpty)
      navigationRef.current?.navigate(EModalScreens.SESSION_END_MODAL, { isFromBagScreen: isOnBagTab() });
  });
}
