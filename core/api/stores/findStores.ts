import type { CoreConfig } from '../../CoreConfig';
import type { StoreSearchResponse } from '../../domain/records/store';
import { type Call, CallFailure } from '../client/inSteps';
import type { ApiRequest } from '../client/request';
import { type StoreSearch, storeSearchRequest } from './storeRequests';

const NOT_FOUND = 404;

/** The answer to a search, or nothing where none fits: some servers say so with a 404. */
export async function findAny<Answer>(request: ApiRequest, call: Call): Promise<Answer | undefined> {
  const { data, error } = await call.send<Answer>(request);
  if (error && error.status !== NOT_FOUND) throw new CallFailure(error);
  return data;
}

/** One page of the restaurants around a place. */
export async function findStores(search: StoreSearch, call: Call, config: CoreConfig): Promise<StoreSearchResponse> {
  const found = await findAny<StoreSearchResponse>(storeSearchRequest(search, config), call);
  return found ?? { locations: [] };
}
