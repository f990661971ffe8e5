import { EToastPosition, showCustomToast } from '@corvane/ui-kit';
import { ErrorToast } from '../../components/pickupTime/ErrorToast';
import { isBrandIn } from '../../config/brand';
import { ECheckoutInputs } from '../../config/constants/checkout';
import { BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM } from '../../config/features/hours';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useToastBottomOffset } from '../app/useToastBottomOffset';

const ERROR_FLAG = ECheckoutInputs.FULFILLMENT_TIME_ERROR;

/** Whether the chosen time can still be ordered for, and the words for when it cannot. */
export function useValidateSelectedTime() {
  const dispatch = useAppDispatch();
  const kind = useAppSelector(select.user.isDelivery) ? 'Delivery' : 'Pickup';
  const selectedTimeSurpassed = useAppSelector((state) => !!select.bag.checkout(state)[ERROR_FLAG]);
  const bottomOffset = useToastBottomOffset();

  const setError = (value: boolean) => dispatch(slices.bag.actions.checkoutInputChange({ name: ERROR_FLAG, value }));

  return {
    timeValidationErrorMessage: t('checkout.timeValidation.previouslySelectedTimeError', { kind }),
    locationClosedForSelectedDateMessage: t('checkout.timeValidation.storeTemporarlyClosedError'),
    selectedTimeSurpassed,

    resetValidationError(): void {
      setError(false);
    },

    /** Asks at the moment of the press: the time may have passed since the screen was last drawn. */
    validateSelectedTimeMiddleware(): boolean {
      setError(false);
      const isAvailable = dispatch((_, getState) =>
        select.checkout.isFulfillmentTimeStillAvailableForOrdering(getState()),
      );
      setError(!isAvailable);
      return isAvailable;
    },

    /** The toast stays until the screen hides it. */
    showErrorToast(): void {
      const place = isBrandIn(BRANDS_WITH_TOAST_TIME_UNAVAILABLE_SHOW_AT_BOTTOM)
        ? { position: EToastPosition.BOTTOM, bottomOffset }
        : {};
      showCustomToast({ ...place, autoHide: false, props: { customRenderComponent: () => <ErrorToast /> } });
    },
  };
}
