import type { CoreConfig } from '../../CoreConfig';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { cardEndpoints } from './cardEndpoints';
import { giftCardEndpoints } from './giftCardEndpoints';
import { nativePaymentEndpoints } from './nativePaymentEndpoints';

export function createPaymentApi(api: RootApi, config: CoreConfig) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      ...cardEndpoints(build, config),
      ...nativePaymentEndpoints(build, config),
      ...giftCardEndpoints(build, config),
    }),
  });
  return asFamily(injected);
}
