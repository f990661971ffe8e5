import type { CoreConfig } from '../../CoreConfig';
import { PREDICTION_RESTRICTIONS, PREDICTION_TYPES } from '../../domain/constants/requests';
import type { PlaceSuggestions } from '../../domain/records/places';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';
import { mapsRequest } from './mapsRequest';

export function createLocationApi(api: RootApi, config: CoreConfig) {
  return injectFamily(api, (build) => ({
    getSearchedPlaceSuggestions: build.query<PlaceSuggestions, string>({
      query: (input) =>
        mapsRequest(config, 'place/autocomplete', {
          input,
          types: PREDICTION_TYPES,
          components: PREDICTION_RESTRICTIONS,
        }),
    }),
  }));
}
