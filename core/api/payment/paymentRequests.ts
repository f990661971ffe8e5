import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { PaymentDeviceInfo, WalletList } from '../../domain/records/wallet';
import { getFormattedUniqueDeviceId } from '../../rules/device';
import type { Call } from '../client/call';
import type { ApiRequest } from '../client/request';

/** Opens the payment gateway's own card form. The response contains the form's URL and session. */
export const paymentFormRequest = (body: object, locationId: string | number, { brandId }: CoreConfig): ApiRequest => ({
  url: '/payment',
  method: 'POST',
  params: { brand: brandId, locationId },
  body,
});

/** Resolves with empty lists if the customer has no saved cards, even after a 404. */
export async function readWallet(call: Call, { brandId }: CoreConfig): Promise<WalletList> {
  const request = { url: '/wallet/cards', params: { brandId }, acceptsNotFound: true };
  const wallet = await call.sendOrThrow<WalletList | null>(request);
  return { cards: [], giftCards: [], ...wallet };
}

/** For the fraud prevention. `unknownAddress` replaces an unknown IP address. */
export async function readDeviceInfo({ getSessionId }: CoreConfig, unknownAddress: string): Promise<PaymentDeviceInfo> {
  const [sessionId, ipAddress] = await Promise.all([getSessionId(), network.ipAddress()]);
  return { deviceIdentifier: getFormattedUniqueDeviceId(sessionId), ipAddress: ipAddress || unknownAddress };
}
