import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useOnceInFront } from '../../../hooks/screen/useOnceInFront';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { CheckoutPricing } from './useCheckoutPricing';

/** After a payment that came to nothing because the price no longer held, tells the customer the new one. */
export function useNewTotalNotice({ isPriced }: CheckoutPricing): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const total = useAppSelector(select.tally.totalAmount);
  const { refusedTotal } = useAppSelector(select.tally.data);

  useOnceInFront(isPriced && refusedTotal !== undefined, () => {
    dispatch(slices.tally.actions.forgetRefusedTotal());
    if (total === refusedTotal) showToast(t('checkout.paymentGenericError'), EToastTypes.ERROR);
    else navigation.navigate('CHECKOUT_ERROR_MODAL', { newTotal: total });
  });
}
