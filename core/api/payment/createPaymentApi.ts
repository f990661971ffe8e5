import type { CoreConfig } from '../../CoreConfig';
import { addEndpoints } from '../client/addEndpoints';
import type { RootApi } from '../client/createRootApi';
import { cardEndpoints } from './cardEndpoints';
import { giftCardEndpoints } from './giftCardEndpoints';
import { nativePaymentEndpoints } from './nativePaymentEndpoints';

export function createPaymentApi(api: RootApi, config: CoreConfig) {
  return addEndpoints(api, (build) => ({
    ...cardEndpoints(build, config),
    ...nativePaymentEndpoints(build, config),
    ...giftCardEndpoints(build, config),
  }));
}
