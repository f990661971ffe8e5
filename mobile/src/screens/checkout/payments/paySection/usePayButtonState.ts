import { useEffect } from 'react';
import { useFormState } from 'react-hook-form';
import { logAddContactInfo } from '../../../../analytics/events/checkout';
import { isBrandIn } from '../../../../config/brand';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../../config/features/checkout';
import { useSavedCardsQuery } from '../../../../hooks/payments/walletCalls';
import { useIsCheckoutAvailable } from '../../../../hooks/stores/useIsCheckoutAvailable';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { CheckoutFormValues, PaymentChecks } from '../../checkoutTypes';
import { hasContactDetails, isPayButtonActive } from './payButtonRules';

const CONTACT_FIELDS = ['firstName', 'lastName', 'email', 'phoneNumber'] as const;

const isNobix = isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);

function useHasContactError(): boolean {
  // The form library changes its record of errors in place, which memoised code would not notice.
  'use no memo';
  const { errors } = useFormState<CheckoutFormValues>({ name: CONTACT_FIELDS });
  return CONTACT_FIELDS.some((field) => errors[field]);
}

/** `isActive` tells whether the customer has given all that is needed; `isDisabled` adds the store, time and price. */
export function usePayButtonState({
  isPriced,
  showError,
  disableButtons,
  isStoreClosedOnExceptionDate,
}: PaymentChecks) {
  const hasContactError = useHasContactError();
  const isContactComplete = useAppSelector(hasContactDetails) && !hasContactError;
  const isActive = useAppSelector((state) => isPayButtonActive(state, isContactComplete));
  const hasTimeError = useAppSelector((state) => !!select.bag.checkout(state).fulfillmentTimeError);
  const progress = useAppSelector(select.analytics.checkoutProgressData);
  const { isAvailable } = useIsCheckoutAvailable();
  const { isFetching: isLoadingCards } = useSavedCardsQuery({ onlyIfNone: !isNobix });

  useEffect(() => {
    if (isContactComplete && progress) logAddContactInfo(progress);
  }, [isContactComplete, progress]);

  const isBlocked = isNobix
    ? isLoadingCards || disableButtons
    : !isAvailable || hasTimeError || isStoreClosedOnExceptionDate;
  return { isActive, isDisabled: !isActive || !isPriced || showError || isBlocked };
}
