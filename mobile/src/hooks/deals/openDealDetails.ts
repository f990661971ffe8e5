import { navigationRef } from '../../config/navigation/navigationRef';

/**
 * Opens the deal's details. While a deal's in-store code is active, customers can't use the deal in the app. With
 * `redeemsOnline`, the page can offer to cancel this code.
 */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
