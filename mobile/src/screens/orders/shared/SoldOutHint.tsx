import type { OrderRecord } from '@corvane/core';
import { ParagraphSmall } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { useReorderAvailability } from './useReorderAvailability';

/** Says that the chosen store has none of the order's food. The button beside it then leads to another store. */
export function SoldOutHint({ order }: { order: OrderRecord }) {
  const { isSoldOut } = useReorderAvailability(order);
  return isSoldOut ? <ParagraphSmall textAlign="center">{t('orders.soldOutHere')}</ParagraphSmall> : null;
}
