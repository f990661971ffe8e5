import type { OrderRecord } from '@corvane/core';
import {
  DividedRow,
  Image,
  LARGEST_SCALE_IN_SMALL_SPACES,
  LargestTextScale,
  ParagraphHint,
  ParagraphSmallStrong,
} from '@corvane/ui-kit';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { OPTIMIZELY_EMPHASIZE_REORDER_BUTTON } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { OrderCardFrame } from '../../../components/orders/OrderCardFrame';
import { NUMBER_OF_LINES_MAP } from '../../../components/orders/OrderStatus';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { FULFILLMENT_TYPE_ENABLED } from '../../../config/features/orders';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { shareOfWindowWidth } from '../../../theme/windowLengths';
import { orderIdOf } from '../../../utils/orders/orderFacts';

const { ZAQ, Nobix } = BRAND_IDS;

export type HomeOrderCardProps = { order: OrderRecord };

/** If true, "Reorder" is a button instead of a link. */
export const useIsReorderEmphasized = () =>
  !!useOptimizelyDecision(OPTIMIZELY_EMPHASIZE_REORDER_BUTTON).emphasize_reorder_button;

type FrameProps = HomeOrderCardProps & { testID: string; onPress: () => void; style?: ViewStyle; children: ReactNode };

export function HomeOrderCardFrame({ style, ...props }: FrameProps) {
  return <OrderCardFrame {...props} style={[styles.card, style]} />;
}

type StatusRowProps = HomeOrderCardProps & { badge: ReactNode; children: ReactNode };

export function HomeOrderStatusRow({ order, badge, children }: StatusRowProps) {
  return (
    <View style={styles.statusRow}>
      <View testID={`dateOrderPlacement - ${orderIdOf(order)}`} style={styles.badge}>
        {badge}
      </View>
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>{children}</LargestTextScale>
    </View>
  );
}

type DetailsProps = { fulfillmentText?: string; itemsQuantity: number; quantityTestID: string };

export function HomeOrderDetails({ fulfillmentText, itemsQuantity, quantityTestID }: DetailsProps) {
  return (
    <DividedRow gap={8}>
      {fulfillmentText && isBrandIn(FULFILLMENT_TYPE_ENABLED) ? (
        <ParagraphHint testID={`PickupType - ${fulfillmentText}`}>{fulfillmentText}</ParagraphHint>
      ) : null}
      <ParagraphHint testID={quantityTestID}>{t('orders.items.withCount', { count: itemsQuantity })}</ParagraphHint>
    </DividedRow>
  );
}

type ItemsRowProps = HomeOrderCardProps & { names: string; text: string; onPress: () => void; children?: ReactNode };

export function ItemsRow({ order, names, text, onPress, children }: ItemsRowProps) {
  const { image } = useAppSelector(select.product.imageById(order.items?.[0]?.productId ?? ''));

  return (
    <View style={styles.itemRow}>
      <Image fadesIn testID={`Image - ${names}`} uri={image} resizeMode="contain" style={styles.picture} />
      <View style={styles.itemTexts}>
        <ParagraphSmallStrong
          testID={`quantity - productname - ${names}`}
          numberOfLines={byBrand(NUMBER_OF_LINES_MAP, 1)}
          // At Nobix, keyboards and screen readers can't press the card. Other brands normally show a link instead.
          {...(isBrandIn(Nobix) && { role: 'button', onPress })}
        >
          {text}
        </ParagraphSmallStrong>
        {children}
      </View>
    </View>
  );
}

type ActionRowProps = {
  /** Spreads the buttons over the full width, instead of separating them by lines. */
  isSpread?: boolean;
  children: ReactNode;
};

export function ActionRow({ isSpread, children }: ActionRowProps) {
  if (Children.toArray(children).length === 0) return null;
  return <View style={styles.actions}>{isSpread ? children : <DividedRow>{children}</DividedRow>}</View>;
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: shareOfWindowWidth(1, -40),
    marginRight: 10,
    paddingTop: 16,
    paddingHorizontal: 16,
    backgroundColor: palette.common.white,
    ...byBrand<ViewStyle>(
      {
        [Nobix]: { borderWidth: 1, borderColor: palette.grey[4], borderRadius: 6 },
        [ZAQ]: { ...shadows.secondaryShadow, borderRadius: 6 },
      },
      { ...shadows.secondaryShadow, borderWidth: 1, borderColor: palette.grey[4] },
    ),
  },
  statusRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  badge: { flexShrink: 1 },
  itemRow: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  picture: { width: 60, height: 60 },
  itemTexts: { flex: 1 },
  actions: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: palette.grey[3],
  },
});
