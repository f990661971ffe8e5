/*
 * Offers to order the same items again, either in the page's footer or inline above the summary.
 * Both variants take their label, disabled state and press handler from `useReorderButton`, and
 * differ only in layout and in the hint shown while no restaurant is selected.
 */
import type { OrderRecord } from '@corvane/core';
import { ParagraphHintStrong, ParagraphSmall, PrimaryButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { SCREEN_HORIZONTAL_PADDING, TAB_BAR_PADDING_BOTTOM } from '../../../config/constants/layout';
import { useReorder } from '../../../hooks/orders/useReorder';
import { t } from '../../../locales/t';
import { FadingFooter } from '../shared/FadingFooter';
import { SoldOutHint } from '../shared/SoldOutHint';
import { useReorderAvailability } from '../shared/useReorderAvailability';

type Props = { order: OrderRecord };

/**
 * Pressing calls `reorder` with the order whatever the label says.
 */
function useReorderButton(order: OrderRecord) {
  const reorder = useReorder('completedDetails');
  const { hasStore, takesOrders, isSoldOut, isDisabled, reorderLabel } = useReorderAvailability(order);
  // Used when the restaurant takes no orders or the items are sold out. With a restaurant
  // selected, the customer is offered a different one; without one, the text asks for a first
  // choice.
  const storeLabel = hasStore ? t('orders.actions.selectADifferentLocation') : t('menu.productDetails.selectLocation');

  return {
    hasStore,
    button: { text: takesOrders && !isSoldOut ? reorderLabel : storeLabel, isDisabled, onPress: () => reorder(order) },
  };
}

/** Used by Mervos and Nobix. ZAQ has `InlineReorderButton`. */
export function ReorderButton({ order }: Props) {
  const { hasStore, button } = useReorderButton(order);
  const control = (
    <>
      <SoldOutHint order={order} />
      <PrimaryButton {...button} testID="Button - Reorder" />
    </>
  );
  // Outside Nobix the footer is a plain padded view without the hint to select a location first.
  if (!isBrandIn(BRAND_IDS.Nobix)) return <View style={styles.footer}>{control}</View>;

  return (
    <FadingFooter>
      {hasStore ? null : (
        <ParagraphHintStrong textAlign="center">{t('menu.productDetails.selectALocationFirst')}</ParagraphHintStrong>
      )}
      {control}
    </FadingFooter>
  );
}

/** ZAQ's button stands above the order's summary, not in the page's footer. */
export function InlineReorderButton({ order }: Props) {
  const { hasStore, button } = useReorderButton(order);

  return (
    <View style={styles.inline}>
      <PrimaryButton {...button} testID={` Button - ${button.text}`} />
      <SoldOutHint order={order} />
      {hasStore ? null : <ParagraphSmall textAlign="center">{t('orders.selectLocationText')}</ParagraphSmall>}
    </View>
  );
}

/**
 * `inline` has no padding of its own, because the receipt view around it already provides it.
 */
const styles = StyleSheet.create({
  footer: { gap: 12, paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: TAB_BAR_PADDING_BOTTOM },
  inline: { gap: 12 },
});
