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

// Create the validator when it is first needed, because checkout would otherwise open more slowly.
let checkWithRules: Resolver<CheckoutFormValues> | undefined;
const checkFields: Resolver<CheckoutFormValues> = (...form) => {
  checkWithRules ??= zodResolver(customerInfoSchema());
  return checkWithRules(...form);
};

const { updateCustomerInfo } = slices.bag.actions;

/** Each change of this form is copied to the bag slice of the Redux store. */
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
    // Keep the details after a sign-in, because the app then suggests the typed phone number for the profile.
    dispatch(updateCustomerInfo({ ...(!isMember && NO_DETAILS), signup: false }));
    reset({ ...EMPTY_FORM, instructions: readInstructions() });
  });
  // In a `useEffect`, the reset could be too late: `useKeepPriceCurrent` could send an earlier guest's details.
  useLayoutEffect(() => resetForm(isLoggedIn), [resetForm, isLoggedIn]);

  // Don't wait for `onBlur`, because auto-fill can change a field that never gets the focus.
  const copyToBag = useEventCallback(({ instructions, ...guest }: CheckoutFormValues, changedField?: string) => {
    const isNote = changedField === 'instructions';
    dispatch(updateCustomerInfo({ instructions, ...(!isLoggedIn && !isNote && guest) }));
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values, name }) => copyToBag(values, name) }),
    [subscribe, copyToBag],
  );

  // The delivery instructions can change elsewhere. For example, a new delivery address deletes them.
  const renderedInstructions = useAppSelector((state) => select.bag.checkout(state).instructions ?? '');
  useEffect(() => {
    // Read the instructions again, because `renderedInstructions` may lack the letters typed since the last render.
    if (renderedInstructions !== getValues('instructions')) setValue('instructions', readInstructions());
  }, [renderedInstructions, getValues, setValue, readInstructions]);

  return form;
}
