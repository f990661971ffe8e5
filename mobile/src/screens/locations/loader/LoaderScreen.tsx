import type { RootState, StoreState } from '@corvane/core';
import { Loader } from '@corvane/ui-kit';
import { CommonActions, StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { useIsMenuFetching, useProductsFetching } from '../../../hooks/menu/useProductsFetching';
import { select } from '../../../store/select/select';
import { dispatchOnRoot, openDestination, rootRoutes } from '../pick/openDestination';
import { trimStack } from './trimStack';

const STACKS_WITH_PRODUCTS = ['MENU_STACK', 'HOME_STACK'];

/** The routes to close after the customer has chosen a favorite restaurant. */
const WAY_TO_FAVORITES = ['APP_MENU_SCREEN', 'ACCOUNT_STACK', 'FULL_LOADER'];

/** After a change of restaurant, closes pages that may show products of the old menu. */
function trimTabStacks(state: RootState) {
  const menu = { products: select.menu.products(state), categoriesById: select.menu.categoriesById(state) };
  const tabs = rootRoutes()[0]?.state?.routes ?? [];

  for (const { name, state: stack } of tabs) {
    if (stack?.stale !== false || !STACKS_WITH_PRODUCTS.includes(name)) continue;
    const routes = trimStack(stack.routes, menu);
    if (routes.length === stack.routes.length) continue;
    const reset = CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
    navigationRef.current?.dispatch({ ...reset, target: stack.key });
  }
}

function closeFavorites() {
  const routes = rootRoutes();
  const staying = routes.findLastIndex(({ name }) => !WAY_TO_FAVORITES.includes(name));
  dispatchOnRoot(StackActions.pop(routes.length - 1 - staying));
}

/** Waits for the menu of a newly chosen restaurant, and then opens the next page. */
export function LoaderScreen({ route }: ScreenProps<'FULL_LOADER'>) {
  const appStore = useStore<StoreState>();
  const isFocused = useIsFocused();
  const isFetching = useIsMenuFetching();
  const { isError } = useProductsFetching();

  const moveOn = useEffectEvent(() => {
    if (isError) return openDestination('menu');
    trimTabStacks(appStore.getState());
    if (route.params?.redirectScreen) closeFavorites();
    else openDestination(route.params?.destination ?? 'back');
  });

  useEffect(() => {
    if (isFocused && !isFetching) moveOn();
  }, [isFocused, isFetching]);

  return <Loader isActive testID="loadingAnimation" />;
}
