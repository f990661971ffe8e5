/*
 * Chooses the footer of an order's details by brand and stage. Brands with check-in hand over to
 * `OrderBottomButtons`, and brands in neither feature list get no footer. For the rest, a
 * fulfilled order offers to put its items in the bag again, and an order at another stage offers a
 * way to ask a question. The buttons share one row, with a hint about sold-out items above it when
 * the order is fulfilled.
 */
import type { OrderRecord } from '@corvane/core';
import { StyleSheet, View } from 'react-native';
import { logCTAOrderHistory } from '../../../analytics/events/orders';
import { isBrandIn } from '../../../config/brand';
import {
  LARGE_BUTTON_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
  TAB_BAR_PADDING_BOTTOM,
} from '../../../config/constants/layout';
import { DEFAULT_ORDER_STATUSES, ORDER_CHECK_IN_ENABLED } from '../../../config/features/orders';
import { FEATURE_TOGGLER, useFeatureTogglerFlag } from '../../../config/featureToggler';
import { useOpenOrderStoreInfo } from '../../../hooks/orders/useOpenOrderStoreInfo';
import { useReorder } from '../../../hooks/orders/useReorder';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { FilledButton } from '../../../theme/shared/appButtons';
import { stageOf } from '../../../utils/orders/orderFacts';
import { SoldOutHint } from '../shared/SoldOutHint';
import { useReorderAvailability } from '../shared/useReorderAvailability';
import { OrderBottomButtons } from './OrderBottomButtons';

type Props = { order: OrderRecord };

export function OrderDetailsFooter({ order }: Props) {
  // Check-in is tested first, so a brand in both lists gets `OrderBottomButtons` and never the row
  // below.
  if (isBrandIn(ORDER_CHECK_IN_ENABLED)) return <OrderBottomButtons order={order} />;
  if (!isBrandIn(DEFAULT_ORDER_STATUSES)) return null;
  const isFulfilled = stageOf(order) === 'fulfilled';

  return (
    <View style={styles.footer}>
      {isFulfilled ? <SoldOutHint order={order} /> : null}
      <View style={styles.row}>
        {isFulfilled ? <OrderDetailsCTAView order={order} /> : <QuestionButton order={order} />}
      </View>
    </View>
  );
}

/**
 * `style` comes after the spread props, so each button in the row keeps the same height and an
 * equal share of the width.
 */
const FooterButton = (props: { text: string; onPress: () => void; isDisabled?: boolean }) => (
  <FilledButton {...props} style={styles.button} textStyle={brandedCommonStyle.filledBtnTxt} />
);

function QuestionButton({ order }: Props) {
  const openStoreInfo = useOpenOrderStoreInfo(order);

  return <FooterButton text={t('orders.orderDetails.haveAQuestion')} onPress={openStoreInfo} />;
}

/**
 * "Add to bag" appears only if the restaurant takes orders and the items aren't sold out.
 * Otherwise the label asks for a location, but the press still goes to `reorder`, which must cope
 * with both situations. The second button needs the prerelease flag and has its own condition: it
 * depends on available products and not on `isDisabled`, so one button can be enabled while the
 * other isn't.
 */
function OrderDetailsCTAView({ order }: Props) {
  const dispatch = useAppDispatch();
  const reorder = useReorder('fulfilledDetails');
  const { takesOrders, isSoldOut, isDisabled, hasAvailableProducts } = useReorderAvailability(order);
  const storeLabel = isSoldOut ? t('orders.actions.selectADifferentLocation') : t('menu.productDetails.selectLocation');
  const isPrerelease = useFeatureTogglerFlag(FEATURE_TOGGLER.PRERELEASE);

  function prepareOneClickCheckout() {
    dispatch(slices.payment.actions.clearPayAtLocationData());
    dispatch(slices.userData.actions.optForPayInStore(false));
    logCTAOrderHistory(t('orders.actions.oneClickCheckout'));
  }

  return (
    <>
      <FooterButton
        text={takesOrders && !isSoldOut ? t('menu.productDetails.addToBag') : storeLabel}
        isDisabled={isDisabled}
        onPress={() => reorder(order)}
      />
      {isPrerelease ? (
        <FooterButton
          text={t('orders.actions.oneClickCheckout')}
          isDisabled={!hasAvailableProducts}
          onPress={prepareOneClickCheckout}
        />
      ) : null}
    </>
  );
}

/**
 * With `flex: 1`, a lone button fills the row, and two buttons split it evenly around the gap of
 * 2.
 */
const styles = StyleSheet.create({
  footer: { gap: 12, paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: TAB_BAR_PADDING_BOTTOM },
  row: { flexDirection: 'row', gap: 2 },
  button: { flex: 1, height: LARGE_BUTTON_HEIGHT },
});
