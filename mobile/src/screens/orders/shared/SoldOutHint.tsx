import type { OrderRecord } from '@corvane/core';
import { ParagraphSmall } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { useReorderAvailability } from './useReorderAvailability';

/**
 * Says that the chosen store has none of the order's dishes. The button beside this hint then opens the list of stores.
 */
export function SoldOutHint({ order }: { order: OrderRecord }) {
  const { isSoldOut } = useReorderAvailability(order);
  return isSoldOut ? <ParagraphSmall textAlign="center">{t('orders.soldOutHere')}</ParagraphSmall> : null;
}
