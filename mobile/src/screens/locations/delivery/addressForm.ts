import type { DeliveryAddress, PlaceLocationDetails } from '@corvane/core';
import { EInputTypes, type FormInputDescriptor } from '@corvane/ui-kit';
import { z } from 'zod';
import { t } from '../../../locales/t';
import { STATES_LIST } from './statesList';

const required = z.string().min(1, t('form.required'));

/** The schema that validates the form for the delivery address. */
export const schema = z.object({
  addressLine1: required,
  addressLine2: z.string().trim().optional(),
  city: required,
  state: required,
  zipCode: required,
});

/** The values of the fields in the form for a delivery address. */
export type AddressValues = z.infer<typeof schema>;

/**
 * Returns the initial values of the form that confirms a delivery address (`place`). For the customer's saved address,
 * also fills in the saved apartment.
 */
export const addressValuesOf = (
  place: Partial<PlaceLocationDetails>,
  saved: Partial<DeliveryAddress>,
): AddressValues => ({
  addressLine1: [place.streetNumber, place.street].filter(Boolean).join(' '),
  addressLine2: (place.placeId === saved.placeId && saved.addressLine2) || '',
  city: place.city ?? '',
  state: place.state ?? '',
  zipCode: place.zipCode ?? '',
});

const field = (name: keyof AddressValues): FormInputDescriptor => ({
  name,
  label: t(`delivery.form.${name}.label`),
  placeholder: t(`delivery.form.${name}.placeholder`),
  autoCorrect: false,
});

/**
 * A field that the customer can't edit. The delivery check uses the position that the address search found. For an
 * edited address, this position could be wrong.
 */
const fixedField = (name: keyof AddressValues) => ({ ...field(name), isRequired: true, isDisabled: true });

const NEXT_KEY = { returnKeyType: 'next', blurOnSubmit: false, isSubmitHandle: true } as const;

/** The input fields for the delivery address. The customer can only edit the apartment (`addressLine2`). */
export const addressInputs = (hasNextKey: boolean): (FormInputDescriptor | FormInputDescriptor[])[] => [
  fixedField('addressLine1'),
  { ...field('addressLine2'), ...(hasNextKey && NEXT_KEY) },
  fixedField('city'),
  [
    { ...fixedField('state'), type: EInputTypes.DROPDOWN, dataset: STATES_LIST, view: { flex: 3 } },
    { ...fixedField('zipCode'), keyboardType: 'numeric', view: { flex: 2 } },
  ],
];
