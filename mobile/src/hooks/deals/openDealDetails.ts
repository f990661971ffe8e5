import { navigationRef } from '../../config/navigation/navigationRef';

/** With `redeemsOnline`, the page can offer to cancel the in-store code, which prevents using the deal in the app. */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
