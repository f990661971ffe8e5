import { navigationRef } from '../../config/navigation/navigationRef';

/**
 * Opens the deal's details over the present screen. If `redeemsOnline` is true, the details screen asks at once whether
 * to redeem the deal in the app.
 */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
