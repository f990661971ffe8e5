import { mapContactFields } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useLayoutEffect } from 'react';
import { type Resolver, useForm } from 'react-hook-form';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { CheckoutFormValues } from '../checkoutTypes';
import { customerInfoSchema } from './customerInfo';

const NO_DETAILS = mapContactFields(() => '');
const EMPTY_FORM: CheckoutFormValues = { ...NO_DETAILS, instructions: '' };

// The function that validates the form. It is created only at the first validation, because loading the rules and their
// library would delay the opening of checkout.
let checkWithRules: Resolver<CheckoutFormValues> | undefined;
const checkFields: Resolver<CheckoutFormValues> = (...form) => {
  checkWithRules ??= zodResolver(customerInfoSchema());
  return checkWithRules(...form);
};

const { updateCustomerInfo } = slices.bag.actions;

/**
 * The form for a guest's contact details and for the delivery instructions. Each change is copied to the bag slice of
 * the Redux store.
 */
export function useCheckoutForm() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const form = useForm<CheckoutFormValues>({
    mode: 'onTouched',
    resolver: checkFields,
    defaultValues: EMPTY_FORM,
  });
  const { getValues, reset, setValue, subscribe } = form;
  const readInstructions = useEventCallback(() =>
    dispatch((_, getState) => select.bag.checkout(getState()).instructions ?? ''),
  );

  const resetForm = useEventCallback((isMember: boolean) => {
    // The checkbox for marketing e-mails always starts unticked, and a guest's details start empty.
    dispatch(updateCustomerInfo({ ...(!isMember && NO_DETAILS), signup: false }));
    reset({ ...EMPTY_FORM, instructions: readInstructions() });
  });
  // Reset the form in a layout effect, which runs before each `useEffect`. Otherwise an effect could request the price
  // with the contact details of an earlier guest.
  useLayoutEffect(() => resetForm(isLoggedIn), [resetForm, isLoggedIn]);

  // Copy each value as soon as it changes. Don't wait until its field loses the focus, because auto-fill also changes
  // fields that never had the focus.
  const copyToBag = useEventCallback(({ instructions, ...guest }: CheckoutFormValues, changedField?: string) => {
    const isNote = changedField === 'instructions';
    dispatch(updateCustomerInfo({ instructions, ...(!isLoggedIn && !isNote && guest) }));
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values, name }) => copyToBag(values, name) }),
    [subscribe, copyToBag],
  );

  // Update the form when the delivery instructions change in the bag slice, for example because a new address has
  // deleted them. Read the latest instructions from the Redux store, because the customer may have typed more since
  // this render.
  const renderedInstructions = useAppSelector((state) => select.bag.checkout(state).instructions ?? '');
  useEffect(() => {
    if (renderedInstructions !== getValues('instructions')) setValue('instructions', readInstructions());
  }, [renderedInstructions, getValues, setValue, readInstructions]);

  return form;
}
