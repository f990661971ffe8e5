import { navigationRef } from '../../config/navigation/navigationRef';

/** Opens a deal's details over the screen in front; with `redeemsOnline`, at the question whether to redeem it there. */
export const openDealDetails = (id: string, redeemsOnline = false) =>
  navigationRef.current?.navigate('ROOT_DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id, redeemsOnline } });
