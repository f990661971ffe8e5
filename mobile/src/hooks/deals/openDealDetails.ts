import { navigationRef } from '../../config/navigation/navigationRef';

/**
 * Opens the deal's details over the current screen. `redeemsOnline` means that the customer wants to redeem the deal in
 * the app.
 */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
