import { useEventCallback } from '@corvane/ui-kit';
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { customerInfoSchema } from '../../../utils/validation/customerInfoSchema';
import type { CheckoutFormValues } from '../checkoutTypes';

const EMPTY_FORM: CheckoutFormValues = { firstName: '', lastName: '', phoneNumber: '', email: '', instructions: '' };

const { checkoutClearInputs, updateCustomerInfo } = slices.bag.actions;

/** The form of a guest's details and the drop-off note. It starts out equal to the bag's inputs, which are ordered. */
export function useCheckoutForm() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { firstName, lastName, email, phoneNumber } = useAppSelector(select.user.customerInfo);
  const signup = useAppSelector(select.user.wantsEmails);
  const form = useForm<CheckoutFormValues>({
    mode: 'onTouched',
    resolver: zodResolver(customerInfoSchema),
    defaultValues: EMPTY_FORM,
  });

  const startAfresh = useEventCallback((isMember: boolean) => {
    if (!isMember) dispatch(checkoutClearInputs());
    const { instructions = '' } = dispatch((_, getState) => select.bag.checkout(getState()));
    form.reset({ ...EMPTY_FORM, instructions });
  });
  useEffect(() => startAfresh(isLoggedIn), [startAfresh, isLoggedIn]);

  useEffect(() => {
    if (isLoggedIn) dispatch(updateCustomerInfo({ firstName, lastName, email, phoneNumber, signup }));
  }, [dispatch, isLoggedIn, firstName, lastName, email, phoneNumber, signup]);

  return form;
}
