import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { DealRoute } from './useDealNavigationSolver';

/**
 * Opens the route that leads to a deal's items. The action starts from the screen in front, so a product page opens in
 * that screen's own stack, also right after an alert over it has closed.
 */
export function openDealRoute({ name, params }: DealRoute) {
  const isStack = 'screen' in params;
  navigationRef.current?.dispatch(CommonActions.navigate(name, isStack ? { ...params, pop: true } : params));
}

/** Opens a deal's details over the tabs. */
export const openDealDetails = (id: string) =>
  navigationRef.current?.navigate('DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id } });
