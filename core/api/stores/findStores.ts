import type { CoreConfig } from '../../CoreConfig';
import type { StoreSearchResponse } from '../../domain/records/store';
import type { Call } from '../client/call';
import { type StoreSearchArgs, storeSearchRequest } from './storeRequests';

export async function findStores(
  search: StoreSearchArgs,
  call: Call,
  config: CoreConfig,
): Promise<StoreSearchResponse> {
  const found = await call.sendOrThrow<StoreSearchResponse | null>(storeSearchRequest(search, config));
  return found ?? { locations: [] };
}
