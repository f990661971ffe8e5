import { withPlainDigits } from '@corvane/format';
import type { CoreConfig } from '../../CoreConfig';
import { LOCATION_FIRST_PAGE, PREDICTION_RESTRICTIONS, PREDICTION_TYPES } from '../../domain/constants/requests';
import type {
  Coordinates,
  GeocodingResponse,
  PlaceLocationDetails,
  PredictionsResponse,
} from '../../domain/records/places';
import type { StoreInfo, StorePageMetadata } from '../../domain/records/store';
import { UNKNOWN_PLACE } from '../../rules/errors/failureReasons';
import { calculateDistance } from '../../rules/stores/storeDistance';
import * as selectGeolocation from '../../select/geolocation';
import { setSearchValue } from '../../store/actions/geolocation';
import { setStoreList } from '../../store/actions/storeData';
import type { MaybePosition } from '../../store/state/geolocation';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, CallFailure, createQueryFn } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { findStores } from '../stores/findStores';
import {
  type AddressValidation,
  type AddressValidationArgs,
  loadDeliveryPlace,
  type PlaceArgs,
  validateDeliveryAddress,
} from './deliveryAddress';
import { mapsRequest } from './mapsRequest';

type AddressSearchArgs = { address: string; page?: number; limit?: number };

export type AddressSearch = {
  geolocation: Coordinates;
  searchResult: GeocodingResponse;
  storeData: StoreInfo[];
  storeMetadata?: StorePageMetadata;
};

/** Many towns have a "Broadway", so prefers a place that is near the phone. */
function choosePlace({ results = [] }: GeocodingResponse, { latitude, longitude }: MaybePosition, radius: number) {
  const places = results.flatMap(({ geometry }) => geometry?.location ?? []);
  const isNear = ({ lat, lng }: { lat: number; lng: number }) =>
    latitude !== null &&
    longitude !== null &&
    calculateDistance({ latitude, longitude }, { latitude: lat, longitude: lng }) <= radius;
  return places.find(isNear) ?? places[0];
}

async function findStoresAround(
  { address, page = LOCATION_FIRST_PAGE, limit }: AddressSearchArgs,
  call: Call,
  config: CoreConfig,
): Promise<AddressSearch> {
  try {
    const searchResult = await call.sendOrThrow<GeocodingResponse>(
      mapsRequest(config, 'geocode', { address: withPlainDigits(address) }),
    );
    call.dispatch(setSearchValue({ searchValue: address }));
    const phone = selectGeolocation.userCurrentGeolocation(call.state());
    const location = choosePlace(searchResult, phone, Number(config.locationRadius));
    if (!location) throw new CallFailure({ status: 'CUSTOM_ERROR', error: UNKNOWN_PLACE });

    const { lat, lng } = location;
    const found = await findStores({ lat, long: lng, page, limit }, call, config);
    const geolocation = { latitude: lat, longitude: lng };
    return { geolocation, searchResult, storeData: found.locations, storeMetadata: found.metadata };
  } finally {
    call.dispatch(setStoreList({ storeList: [], loadedAt: new Date().toISOString() }));
  }
}

/** These endpoints also check whether a restaurant delivers to an address. */
export function createGeocodingApi(api: RootApi, config: CoreConfig) {
  const withoutRetries = { canUseV3: config.use_V3, maxRetries: 0 };

  return addEndpoints(api, (build) => ({
    getPlaceLocationDetails: build.query<PlaceLocationDetails, PlaceArgs>({
      queryFn: createQueryFn((args, call) => loadDeliveryPlace(args, call, config)),
      extraOptions: withoutRetries,
    }),

    getPlaceLocation: build.query<AddressSearch, AddressSearchArgs>({
      queryFn: createQueryFn((args, call) => findStoresAround(args, call, config)),
      extraOptions: withoutRetries,
    }),

    validateDeliveryLocationDetails: build.query<AddressValidation, AddressValidationArgs>({
      queryFn: createQueryFn((args, call) => validateDeliveryAddress(args, call, config)),
      extraOptions: withoutRetries,
    }),

    validateZipcodeWithGoogleApi: build.mutation<GeocodingResponse, { zipCode: string; countryCode?: string }>({
      query: ({ zipCode, countryCode }) =>
        mapsRequest(config, 'geocode', {
          components: `postal_code:${zipCode}${countryCode ? `|country:${countryCode}` : ''}`,
        }),
    }),
  }));
}

/** Suggests addresses while the customer types. "Location" means an address here, not a restaurant. */
export function createLocationApi(api: RootApi, config: CoreConfig) {
  return addEndpoints(api, (build) => ({
    getSearchedPlaceSuggestions: build.query<PredictionsResponse, string>({
      query: (input) =>
        mapsRequest(config, 'place/autocomplete', {
          input: withPlainDigits(input),
          types: PREDICTION_TYPES,
          components: PREDICTION_RESTRICTIONS,
        }),
    }),
  }));
}
