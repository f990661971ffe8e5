import type { OrderRecord } from '@corvane/core';
import { CardNameContext, SKIPPED_BY_KEYBOARD, Touchable } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD } from '../../config/features/orders';
import { useItemNames } from './useItemNames';

type Props = {
  order: OrderRecord;
  testID: string;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** At some brands, a press on the card opens the order. */
export function OrderCardFrame({ order, children, ...props }: Props) {
  const content = <CardNameContext value={useItemNames(order)}>{children}</CardNameContext>;
  if (isBrandIn(BRANDS_WITHOUT_TOUCHABLE_ORDER_CARD)) return <View style={props.style}>{content}</View>;

  // Keyboards and screen readers skip the card, so a button inside the card must open the order, too.
  return (
    <Touchable {...SKIPPED_BY_KEYBOARD} {...props}>
      {content}
    </Touchable>
  );
}
