import type { DeliveryAddress, PlaceLocationDetails } from '@corvane/core';
import { EInputTypes, type FormInputDescriptor } from '@corvane/ui-kit';
import { z } from 'zod';
import { t } from '../../../locales/t';
import { STATES_LIST } from './statesList';

const required = z.string().trim().min(1, t('form.required'));

export const schema = z.object({
  addressLine1: required,
  addressLine2: z.string().trim().optional(),
  city: required,
  state: required,
  zipCode: required.regex(/\d{5}/, t('delivery.form.zipCode.incomplete')),
});

export type AddressValues = z.infer<typeof schema>;

type Place = Partial<PlaceLocationDetails>;

const houseNumberOf = ({ streetNumber, typedStreetNumber }: Place) => streetNumber || typedStreetNumber;

/** If `place` is the saved address, also fills in what the customer has added to it, such as the apartment. */
export function addressValuesOf(place: Place, saved: Partial<DeliveryAddress>): AddressValues {
  const houseNumber = houseNumberOf(place);
  const line = [houseNumber, place.street].filter(Boolean).join(' ');
  // Houses on the same street can share a `placeId`, so also compare the house number if the place has one.
  const isSaved = place.placeId === saved.placeId && (!houseNumber || line === saved.addressLine1);
  const added = isSaved ? saved : {};
  return {
    addressLine1: (!houseNumber && added.addressLine1) || line,
    addressLine2: added.addressLine2 || (place.apartment ?? ''),
    city: place.city || (added.city ?? ''),
    state: place.state ?? '',
    zipCode: place.zipCode || (added.zipCode ?? ''),
  };
}

const field = (name: keyof AddressValues): FormInputDescriptor => ({
  name,
  label: t(`delivery.form.${name}.label`),
  placeholder: t(`delivery.form.${name}.placeholder`),
  autoCorrect: false,
});

/** A field with a found value can't be edited, because the delivery check uses the found position. */
const foundField = (name: keyof AddressValues, found?: string) => ({
  ...field(name),
  isRequired: true,
  isDisabled: !!found,
});

const NEXT_KEY = { returnKeyType: 'next', blurOnSubmit: false, isSubmitHandle: true } as const;

/** The customer can only edit the apartment, and what `place` lacks. */
export const addressInputs = (place: Place, hasNextKey: boolean): (FormInputDescriptor | FormInputDescriptor[])[] => [
  {
    ...foundField('addressLine1', place.streetNumber),
    helpText: houseNumberOf(place) ? undefined : t('delivery.form.addressLine1.houseNumberMissing'),
  },
  { ...field('addressLine2'), ...(hasNextKey && NEXT_KEY) },
  foundField('city', place.city),
  [
    {
      ...field('state'),
      isRequired: true,
      isDisabled: true,
      type: EInputTypes.DROPDOWN,
      dataset: STATES_LIST,
      view: { flex: 3 },
    },
    { ...foundField('zipCode', place.zipCode), keyboardType: 'numeric', maxLength: 5, view: { flex: 2 } },
  ],
];
