import type { OrderRecord } from '@corvane/core';
import { ParagraphSmall } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { useReorderAvailability } from './useReorderAvailability';

/** While this hint is shown, the button beside it opens the list of stores. */
export function SoldOutHint({ order }: { order: OrderRecord }) {
  const { isSoldOut } = useReorderAvailability(order);
  return isSoldOut ? <ParagraphSmall textAlign="center">{t('orders.soldOutHere')}</ParagraphSmall> : null;
}
