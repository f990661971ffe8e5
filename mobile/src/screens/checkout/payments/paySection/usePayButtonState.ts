/*
 * Combines the customer's input with the state of the store, the price, the time and the saved
 * cards into two flags for the pay buttons. `isActive` is one of the inputs to `isDisabled`, so an
 * inactive button is also disabled. The hook also logs to analytics once the contact details are
 * complete.
 */
import { useEffect } from 'react';
import { logAddContactInfo } from '../../../../analytics/events/checkout';
import { isBrandIn } from '../../../../config/brand';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../../config/features/checkout';
import { useSavedCardsQuery } from '../../../../hooks/payments/walletCalls';
import { useIsCheckoutAvailable } from '../../../../hooks/stores/useIsCheckoutAvailable';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { PaymentChecks } from '../../checkoutTypes';
import { isContactComplete, isPayButtonActive } from './payButtonRules';

const isNobix = isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);

/** `isActive` tells whether the customer has given all that is needed; `isDisabled` adds the store, time and price. */
export function usePayButtonState({ isPriced, hasTime }: PaymentChecks) {
  const hasDetails = useAppSelector(isContactComplete);
  const isActive = useAppSelector(isPayButtonActive);
  const progress = useAppSelector(select.analytics.checkoutProgressData);
  const { isAvailable } = useIsCheckoutAvailable();
  const { isFetching: isLoadingCards } = useSavedCardsQuery({ onlyIfNone: !isNobix });

  // Nothing is logged until both values are there. The effect runs again when either changes, so
  // new progress data is logged too.
  useEffect(() => {
    if (hasDetails && progress) logAddContactInfo(progress);
  }, [hasDetails, progress]);

  // `Nobix` waits for the saved cards and ignores `isAvailable`; the other brands do the reverse.
  const isBlocked = isNobix ? isLoadingCards : !isAvailable;
  return { isActive, isDisabled: !isActive || !isPriced || !hasTime || isBlocked };
}
