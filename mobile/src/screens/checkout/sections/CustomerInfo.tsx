import type { RootState } from '@corvane/core';
import { View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { GuestForm } from '../customer/GuestForm';
import { LoggedInUserInfo } from '../customer/LoggedInUserInfo';
import { Subscribe } from '../customer/Subscribe';

const offersEmails = (state: RootState) =>
  isBrandIn(BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX) &&
  select.user.isLoggedIn(state) &&
  !select.user.isEmailSubscribed(state) &&
  !select.user.wantsEmails(state);

export function CustomerInfo({ order }: SectionProps) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const showsSubscribe = useAppSelector(offersEmails);
  const { customerInfoByOptimizely } = useCheckoutHeaders();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={isDelivery ? t('checkout.customerInfo') : customerInfoByOptimizely} />
      {isLoggedIn ? <LoggedInUserInfo /> : <GuestForm />}
      {showsSubscribe ? <Subscribe /> : null}
    </View>
  );
}
