import {
  type ContactDetails,
  coreSelect,
  derive,
  EOrderOption,
  inZone,
  mapContactFields,
  type RequestDeliveryAddress,
  type RootState,
} from '@corvane/core';
import { getNationalPhoneNumber } from '@corvane/format';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY } from '../../config/features/requests';
import { fulfillmentTime, isAsapSelected } from './checkout';

const { bag, user, remoteConfig } = coreSelect;

/** A signed-in customer's details come from the profile, and a guest's from the form in checkout. */
export const customerContact = derive(
  [user.isLoggedIn, user.customerInfo, bag.checkout],
  (isLoggedIn, profile: Partial<ContactDetails>, typed): ContactDetails => {
    const details = isLoggedIn ? profile : typed;
    return {
      ...mapContactFields((field) => (details[field] ?? '').trim()),
      phoneNumber: getNationalPhoneNumber(details.phoneNumber ?? ''),
    };
  },
);

export const commonRequestFields = derive(
  [user.storeId, user.orderOption, isAsapSelected, customerContact],
  (locationId, fulfillmentType, isAsap, contact) => ({ locationId, fulfillmentType, isAsap, ...contact }),
);

/** For example, "2026-06-10T23:30:00Z". `undefined` if the time is `ASAP`. */
export const chosenDateTime = derive(
  [fulfillmentTime],
  (time) => inZone(time).toUTC().startOf('second').toISO({ suppressMilliseconds: true }) ?? undefined,
);

/** `undefined` for guests, and with the older order system. */
export const customerIdForRequest = (state: RootState) =>
  remoteConfig.newOMSMigrationFlagEnabled(state) && user.isLoggedIn(state) ? user.customerId(state) : undefined;

export const deliveryAddressForRequest = derive(
  [user.orderOption, user.deliveryAddress, user.storeContactDetails],
  (orderOption, address, store): RequestDeliveryAddress | undefined => {
    if (orderOption !== EOrderOption.DELIVERY) return undefined;
    // Here, the back end expects the restaurant's coordinates, not the customer's.
    const coordinates = { lat: store?.latitude ?? 0, lon: store?.longitude ?? 0 };
    return {
      line1: address.addressLine1,
      line2: address.addressLine2,
      businessName: address.businessName,
      city: address.city,
      countryCode: address.country ?? '',
      stateProvinceCode: address.stateCode ?? '',
      postalCode: address.zipCode,
      ...(isBrandIn(BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY) && { coordinates }),
    };
  },
);
