import type { CoreConfig } from '../../CoreConfig';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';
import { cardEndpoints } from './cardEndpoints';
import { giftCardEndpoints } from './giftCardEndpoints';
import { nativePaymentEndpoints } from './nativePaymentEndpoints';

export function createPaymentApi(api: RootApi, config: CoreConfig) {
  return injectFamily(api, (build) => ({
    ...cardEndpoints(build, config),
    ...nativePaymentEndpoints(build, config),
    ...giftCardEndpoints(build, config),
  }));
}
