import type { CoreConfig } from '../../CoreConfig';
import { PREDICTION_RESTRICTIONS, PREDICTION_TYPES } from '../../domain/constants/requests';
import type { PlaceSuggestions } from '../../domain/records/places';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { mapsRequest } from './mapsRequest';

export function createLocationApi(api: RootApi, config: CoreConfig) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getSearchedPlaceSuggestions: build.query<PlaceSuggestions, string>({
        query: (input) =>
          mapsRequest(config, 'place/autocomplete', {
            input,
            types: PREDICTION_TYPES,
            components: PREDICTION_RESTRICTIONS,
          }),
      }),
    }),
  });
  return asFamily(injected);
}
