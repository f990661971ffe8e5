import type { CoreConfig } from '../../CoreConfig';
import type { PaymentCard } from '../../domain/records/wallet';
import { addEndpoints } from '../client/addEndpoints';
import type { StoreAccess } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { pointsEndpoints } from '../loyalty/pointsEndpoints';
import { rewardsEndpoints } from '../loyalty/rewardsEndpoints';
import { profileEndpoints } from './profileEndpoints';
import { cardRemovalEndpoint, savedCardEndpoints } from './savedCardEndpoints';

export function createUserApi(api: RootApi, config: CoreConfig) {
  const customer = api.injectEndpoints({
    endpoints: (build) => ({
      ...profileEndpoints(build, config),
      ...savedCardEndpoints(build, config),
      ...pointsEndpoints(build, config),
      ...rewardsEndpoints(build, config),
    }),
  });

  const makeDefault = ({ token }: PaymentCard, { dispatch }: StoreAccess) =>
    dispatch(customer.endpoints.makeDefaultUserPaymentCard.initiate({ cardToken: token }, { track: false }));

  return addEndpoints(customer, (build) => ({
    removeUserPaymentCard: cardRemovalEndpoint(build, config, makeDefault),
  }));
}
