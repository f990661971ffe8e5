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

// Created at the first validation, because the rules and their library take long to load. Otherwise checkout would open
// later.
let checkWithRules: Resolver<CheckoutFormValues> | undefined;
const checkFields: Resolver<CheckoutFormValues> = (...form) => {
  checkWithRules ??= zodResolver(customerInfoSchema());
  return checkWithRules(...form);
};

const { updateCustomerInfo } = slices.bag.actions;

/**
 * The form for a guest's contact details and for the delivery instructions. Its values are copied to the bag slice at
 * once.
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
    // The box for marketing e-mails always starts unticked, and a guest's details start empty.
    dispatch(updateCustomerInfo({ ...(!isMember && NO_DETAILS), signup: false }));
    reset({ ...EMPTY_FORM, instructions: readInstructions() });
  });
  // A layout effect runs before all other effects, so no pricing call can send the details of an earlier guest.
  useLayoutEffect(() => resetForm(isLoggedIn), [resetForm, isLoggedIn]);

  // Copy each value when it changes and not when its field loses focus, because auto-fill also changes fields that
  // never have it.
  const copyToBag = useEventCallback(({ instructions, ...guest }: CheckoutFormValues, changedField?: string) => {
    const isNote = changedField === 'instructions';
    dispatch(updateCustomerInfo({ instructions, ...(!isLoggedIn && !isNote && guest) }));
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values, name }) => copyToBag(values, name) }),
    [subscribe, copyToBag],
  );

  // The instructions can also change in the bag slice: they are restored with a suspended order, and deleted with a new
  // address. Read the latest instructions from the Redux store, because the customer may have typed more since this
  // render.
  const renderedInstructions = useAppSelector((state) => select.bag.checkout(state).instructions ?? '');
  useEffect(() => {
    if (renderedInstructions !== getValues('instructions')) setValue('instructions', readInstructions());
  }, [renderedInstructions, getValues, setValue, readInstructions]);

  return form;
}
