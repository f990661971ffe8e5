import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { PaymentDeviceInfo, WalletList } from '../../domain/records/wallet';
import { getFormattedUniqueDeviceId } from '../../rules/device';
import type { Call } from '../client/call';
import type { ApiRequest } from '../client/request';

/**
 * Creates the request that opens the payment gateway's own form, in which the customer enters a card. The response
 * contains the form's URL and session.
 */
export const paymentFormRequest = (body: object, locationId: string | number, { brandId }: CoreConfig): ApiRequest => ({
  url: '/payment',
  method: 'POST',
  params: { brand: brandId, locationId },
  body,
});

/** Loads the saved cards. If the customer has none, returns empty lists, even if the server responds with 404. */
export async function readWallet(call: Call, { brandId }: CoreConfig): Promise<WalletList> {
  const request = { url: '/wallet/cards', params: { brandId }, acceptsNotFound: true };
  const wallet = await call.sendOrThrow<WalletList | null>(request);
  return { cards: [], giftCards: [], ...wallet };
}

/**
 * Resolves with the device data for the fraud prevention. If the IP address is unknown, `ipAddress` is set to
 * `unknownAddress`.
 */
export async function readDeviceInfo({ getSessionId }: CoreConfig, unknownAddress: string): Promise<PaymentDeviceInfo> {
  const [sessionId, ipAddress] = await Promise.all([getSessionId(), network.ipAddress()]);
  return { deviceIdentifier: getFormattedUniqueDeviceId(sessionId), ipAddress: ipAddress || unknownAddress };
}
