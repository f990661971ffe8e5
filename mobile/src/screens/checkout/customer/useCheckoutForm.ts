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

// The rules and their library take long to load, which must not hold up the press that opens checkout.
let checkWithRules: Resolver<CheckoutFormValues> | undefined;
const checkFields: Resolver<CheckoutFormValues> = (...form) => {
  checkWithRules ??= zodResolver(customerInfoSchema());
  return checkWithRules(...form);
};

const { updateCustomerInfo } = slices.bag.actions;

/** The form of a guest's details and the drop-off note. It always equals the bag's inputs. */
export function useCheckoutForm() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const form = useForm<CheckoutFormValues>({
    mode: 'onTouched',
    resolver: checkFields,
    defaultValues: EMPTY_FORM,
  });
  const { getValues, reset, setValue, subscribe } = form;
  const noteInBag = useEventCallback(() =>
    dispatch((_, getState) => select.bag.checkout(getState()).instructions ?? ''),
  );

  const startAfresh = useEventCallback((isMember: boolean) => {
    // The box for e-mails always starts unticked, and a guest's details empty.
    dispatch(updateCustomerInfo({ ...(!isMember && NO_DETAILS), signup: false }));
    reset({ ...EMPTY_FORM, instructions: noteInBag() });
  });
  // A layout effect runs before all others, so that no pricing call can send a guest's old details.
  useLayoutEffect(() => startAfresh(isLoggedIn), [startAfresh, isLoggedIn]);

  // A phone fills in fields that never have the cursor, so each value is copied as it changes.
  const copyToBag = useEventCallback(({ instructions, ...guest }: CheckoutFormValues, changedField?: string) => {
    const isNote = changedField === 'instructions';
    dispatch(updateCustomerInfo({ instructions, ...(!isLoggedIn && !isNote && guest) }));
  });
  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values, name }) => copyToBag(values, name) }),
    [subscribe, copyToBag],
  );

  // The note comes back with an order whose customer had been signed out, and goes with a new address. What is being typed
  // is in the bag by now, and may be newer than what was rendered.
  const renderedNote = useAppSelector((state) => select.bag.checkout(state).instructions ?? '');
  useEffect(() => {
    if (renderedNote !== getValues('instructions')) setValue('instructions', noteInBag());
  }, [renderedNote, getValues, setValue, noteInBag]);

  return form;
}
