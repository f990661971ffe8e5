/*
 * Lays out the middle of an order's details: pickup or delivery information, a divider, the
 * summary, payments and offers to sign up. Which blocks appear depends on three facts worked out
 * once at the top: the order's stage, whether it is a delivery, and the brand. The blocks receive
 * the order and keep their own logic, except the sign-up link, which reads the login state itself.
 */
import { ELoginOptions, type OrderRecord } from '@corvane/core';
import { Divider } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS } from '../../../config/features/checkout';
import { FEATURE_TOGGLER, useFeatureTogglerFlag } from '../../../config/featureToggler';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { isDeliveryOrder, stageOf } from '../../../utils/orders/orderFacts';
import { OrderPayments, OrderSummary } from '../shared/OrderSummary';
import { DeliveryInfo } from './DeliveryInfo';
import { PickupSection } from './PickupSection';
import { SignupSection } from './SignupSection';

export function MainSection({ order }: { order: OrderRecord }) {
  const stage = stageOf(order);
  const isDelivery = isDeliveryOrder(order);
  const isNobix = isBrandIn(BRAND_IDS.Nobix);

  // A Nobix pickup in progress gets the pickup section, divider, summary, payments and the sign-up
  // link. A fulfilled ZAQ delivery gets the divider, `SignupSection` and the summary.
  // `DeliveryInfo` also appears for cancelled deliveries, because only the fulfilled stage
  // excludes it.
  return (
    <View style={styles.body}>
      {!isDelivery && stage === 'inProgress' ? <PickupSection order={order} /> : null}
      {(isNobix && !isDelivery) || stage === 'fulfilled' ? <Divider color="grey.4" /> : null}
      {isDelivery && stage !== 'fulfilled' ? <DeliveryInfo order={order} /> : null}
      {isBrandIn(BRAND_IDS.ZAQ) ? <SignupSection order={order} /> : null}
      <OrderSummary order={order} hasLimit={isDelivery && isBrandIn(BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS)} />
      {isNobix && stage !== 'cancelled' ? <OrderPayments order={order} /> : null}
      {stage === 'fulfilled' ? null : <SignUpLink />}
    </View>
  );
}

/**
 * Needs both the prerelease flag and a guest. The three hooks run before the early return, so
 * their order stays the same when the customer logs in while the screen is open.
 */
function SignUpLink() {
  const isPrerelease = useFeatureTogglerFlag(FEATURE_TOGGLER.PRERELEASE);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const { getAuth } = useAuthorization();
  if (!isPrerelease || isLoggedIn) return null;

  const signUp = () => void getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.ORDER_DETAILS });
  return <UnderlinedButton text={t('orders.orderDetails.singUp')} onPress={signUp} />;
}

const styles = StyleSheet.create({
  body: { gap: 28, paddingTop: 28, paddingHorizontal: 20 },
});
