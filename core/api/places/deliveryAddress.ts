import { DateTime } from 'luxon';
import type { CoreConfig } from '../../CoreConfig';
import type {
  ConfirmedAddress,
  Coordinates,
  DeliveryAddress,
  DeliveryCheckResult,
  GeocoderAddress,
  GeocodingResponse,
  MapsPlace,
  PlaceDetailsResponse,
  PlaceLocationDetails,
} from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';
import { OUT_OF_DELIVERY_ZONE } from '../../rules/errors/failureReasons';
import { houseNumberIn } from '../../rules/places/houseNumber';
import { resetDeliveryLocationRangeCheck } from '../../store/actions/geolocation';
import { setStoreList } from '../../store/actions/storeData';
import { type Call, CallFailure } from '../client/call';
import type { ApiRequest } from '../client/request';
import { storeDetailsRequest } from '../stores/storeRequests';
import { addressPartsOf, getGeocoderAddress, isAddressOfPlace } from './addressParts';
import { mapsRequest } from './mapsRequest';

/** `searchedAddress` can have the house number that the map lacks. */
export type PlaceArgs = ({ placeId: string } | Coordinates) & { searchedAddress?: string };
export type AddressValidationArgs = { placeId: string; address: ConfirmedAddress };
export type AddressValidation = { validationResult: DeliveryAddress; deliveryLocation?: DeliveryCheckResult };

const fields = 'address_component,place_id,geometry/location';

async function findPlace(args: PlaceArgs, call: Call, config: CoreConfig): Promise<MapsPlace> {
  if ('placeId' in args) {
    const response = await call.sendOrThrow<PlaceDetailsResponse>(
      mapsRequest(config, 'place/details', { place_id: args.placeId, fields }),
    );
    if (response.error_message || !response.result) throw new CallFailure({ status: 'CUSTOM_ERROR', error: response });
    return response.result;
  }
  const latlng = `${args.latitude},${args.longitude}`;
  const { results } = await call.sendOrThrow<GeocodingResponse>(mapsRequest(config, 'geocode', { latlng, fields }));
  if (!results?.[0]) throw new CallFailure({ status: 'FETCH_ERROR', error: 'No results found' });
  return results[0];
}

function checkDelivery(place: MapsPlace, address: GeocoderAddress, call: Call, config: CoreConfig) {
  const url = '/delivery-location';
  const { lat, lng } = place.geometry?.location ?? {};
  const deliveryDetails = {
    time: DateTime.utc().plus({ days: 1 }).toISO(),
    locationDetails: { coordinates: { lat, lon: lng }, address },
  };
  const request: ApiRequest = config.isV2ValidateDelivery
    ? { url, method: 'POST', params: { brandId: config.brandId }, body: { deliveryDetails } }
    : { url, params: { latitude: lat, longitude: lng } };
  return call.sendOrThrow<DeliveryCheckResult | null>({ ...request, acceptsNotFound: true });
}

/** Throws if no restaurant delivers to the place. */
export async function loadDeliveryPlace(
  args: PlaceArgs,
  call: Call,
  config: CoreConfig,
): Promise<PlaceLocationDetails> {
  call.dispatch(resetDeliveryLocationRangeCheck());
  const place = await findPlace(args, call, config);
  const delivery = await checkDelivery(place, getGeocoderAddress(place), call, config);
  if (!delivery?.isInDeliveryZone) {
    throw new CallFailure({ status: 'FETCH_ERROR', error: OUT_OF_DELIVERY_ZONE });
  }
  const { apartment, streetNumber, street, city, state, stateCode, zipCode, countryCode } = addressPartsOf(place);
  const checked = delivery.deliveryAddress?.address;
  const postalCode = zipCode || (checked?.postalCode ?? '');
  const typedNumber = streetNumber || !street ? '' : houseNumberIn(args.searchedAddress ?? '', street);
  return {
    // Without a `placeId`, the app searched by coordinates, which don't tell the customer's apartment.
    apartment: 'placeId' in args ? apartment : '',
    streetNumber,
    // "60605 Lakefront Trail" begins with the ZIP code.
    typedStreetNumber: typedNumber === postalCode ? '' : typedNumber,
    street,
    city: city || (checked?.city ?? ''),
    state,
    stateCode,
    zipCode: postalCode,
    country: countryCode,
    placeId: place.place_id ?? '',
  };
}

/** A listener searches the store list to select the delivering restaurant. */
async function addDeliveringStoreToList({ storePickUpLocation }: DeliveryCheckResult, call: Call, config: CoreConfig) {
  const storeId = storePickUpLocation?.id;
  // The app only saves an address together with a restaurant, so the customer can't continue without a restaurant.
  if (!storeId) throw new CallFailure({ status: 'CUSTOM_ERROR', error: 'No delivering store' });
  const listed = () => call.state().storeData.storeList;
  if (listed().some((store) => store.storeId === storeId)) return;
  const store = await call.sendOrThrow<StoreInfo>(storeDetailsRequest(storeId, config));
  call.dispatch(setStoreList({ storeList: [store, ...listed()], loadedAt: new Date().toISOString() }));
}

/** Also adds the map service's details, such as the position, to the address. */
export async function validateDeliveryAddress(
  { placeId, address }: AddressValidationArgs,
  call: Call,
  config: CoreConfig,
): Promise<AddressValidation> {
  const place = await findPlace({ placeId }, call, config);
  const parts = addressPartsOf(place);
  const stateCode = parts.stateCode.toUpperCase();
  const country = parts.countryCode.toUpperCase();
  const validationResult = { ...address, placeId, ...place.geometry?.location, stateCode, country };
  // If the street or state was edited, the place's position may be wrong, so the address counts as undeliverable.
  if (!isAddressOfPlace(address, place)) return { validationResult };

  const confirmed = {
    line1: address.addressLine1,
    line2: address.addressLine2,
    line3: '',
    postalCode: address.zipCode,
    cityName: address.city,
    stateProvinceName: address.state,
    stateProvinceCode: stateCode,
    countryName: parts.countryName.toUpperCase(),
    countryCode: country,
  };
  const deliveryLocation = (await checkDelivery(place, confirmed, call, config)) ?? {};
  if (deliveryLocation.isInDeliveryZone) await addDeliveringStoreToList(deliveryLocation, call, config);
  return { validationResult, deliveryLocation };
}
