import { navigationRef } from '../../config/navigation/navigationRef';

/**
 * Opens the deal's details over the current screen. Set `redeemsOnline` if the customer wants to use the deal in the
 * app. If a code for the cashier is active, the page can then ask whether to cancel it.
 */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
