import { navigationRef } from '../../config/navigation/navigationRef';

/** Opens a deal's details over the screen in front. */
export const openDealDetails = (id: string) =>
  navigationRef.current?.navigate('DEALS_STACK', { screen: 'DEAL_DETAILS', params: { id } });
