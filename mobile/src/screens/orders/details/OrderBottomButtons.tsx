/*
 * Provides the buttons at the bottom of the details for brands with check-in. A cancelled order
 * gets a single button for ordering again, and other orders get check-in, cancelling, both or
 * nothing, as the hooks for that order decide. Both variants sit in the same fading footer and
 * share a hint that is left out for deliveries.
 */
import type { OrderRecord } from '@corvane/core';
import { ParagraphHintStrong, PrimaryButton } from '@corvane/ui-kit';
import { CheckInOrderButton } from '../../../components/orders/CheckInOrderButton';
import { useCancelOrder } from '../../../hooks/orders/useCancelOrder';
import { useCheckInOrder } from '../../../hooks/orders/useCheckInOrder';
import { useReorder } from '../../../hooks/orders/useReorder';
import { useStartCheckIn } from '../../../hooks/orders/useStartCheckIn';
import { t } from '../../../locales/t';
import { isDeliveryOrder, orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { CancelOrderButton } from '../shared/CancelOrderButton';
import { FadingFooter } from '../shared/FadingFooter';
import { SoldOutHint } from '../shared/SoldOutHint';
import { useReorderAvailability } from '../shared/useReorderAvailability';

type Props = { order: OrderRecord };

export function OrderBottomButtons({ order }: Props) {
  const orderId = orderIdOf(order);
  const { shouldShowCheckIn } = useCheckInOrder(orderId);
  const { shouldShowCancelOrderCTA, handleCancelOrder } = useCancelOrder(orderId);
  const startCheckIn = useStartCheckIn(orderId);

  // The cancelled stage is tested first, so neither check-in nor cancelling can appear for such an
  // order, whatever the hooks return. The hooks above still run, as React requires.
  if (stageOf(order) === 'cancelled') return <ReorderCancelled order={order} />;
  if (!shouldShowCheckIn && !shouldShowCancelOrderCTA) return null;

  return (
    <FadingFooter>
      <Hint order={order} text={t('orders.orderHelp')} />
      {shouldShowCheckIn ? <CheckInOrderButton onCheckInOrderPress={startCheckIn} /> : null}
      {shouldShowCancelOrderCTA ? <CancelOrderButton onCancelOrderPress={handleCancelOrder} /> : null}
    </FadingFooter>
  );
}

/**
 * The label follows the restaurant's state: if it takes orders and nothing blocks the items, it
 * offers a reorder. If it takes orders but is sold out, it asks for a different location, and if
 * it takes no orders and isn't sold out, it asks for a location. The press calls the same
 * `reorder` in each case. The test ID exists only with the reorder label.
 */
function ReorderCancelled({ order }: Props) {
  const reorder = useReorder('cancelledDetails');
  const { takesOrders, isSoldOut, isDisabled } = useReorderAvailability(order);
  const canReorder = takesOrders && !isSoldOut;
  const storeLabel = isSoldOut ? t('orders.actions.selectADifferentLocation') : t('menu.productDetails.selectLocation');

  return (
    <FadingFooter>
      {takesOrders ? null : <Hint order={order} text={t('menu.productDetails.selectLocationToReorder')} />}
      <SoldOutHint order={order} />
      <PrimaryButton
        hasShadow
        text={canReorder ? t('common.reorder') : storeLabel}
        testID={canReorder ? 'ReorderButton' : undefined}
        isDisabled={isDisabled}
        onPress={() => reorder(order)}
      />
    </FadingFooter>
  );
}

function Hint({ order, text }: Props & { text: string }) {
  if (isDeliveryOrder(order)) return null;

  return (
    <ParagraphHintStrong color="primary.main" textAlign="center" testID="OrderBottomButtons - HintText">
      {text}
    </ParagraphHintStrong>
  );
}
