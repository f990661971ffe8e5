import type { CoreDispatch, OrderRecord, StoreState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { timeZoneOf } from '../../../utils/orders/orderFacts';
import { createOrderProductsQuantityNameString } from '../../../utils/orders/orderSummary';
import { calendarPhrase } from '../../../utils/orders/orderTexts';
import { select } from '../../select/select';

type Line = { productId: string; quantity: number };

const JUST_NOW_MS = 5 * 60_000;

/** For orders older than a few minutes, these variants also say when the order was placed. */
const TEXTS_WITH_TIME = {
  'checkout.orderFound': 'checkout.orderFoundLater',
  'checkout.earlierOrderPlaced': 'checkout.earlierOrderPlacedLater',
} as const;

/** For example, "today at 6:45 PM". `undefined` if the order was placed just now, or if the time isn't known. */
function formatOrderTime(order: OrderRecord | undefined): string | undefined {
  const now = Date.now();
  if (!order?.created || now - Date.parse(order.created) < JUST_NOW_MS) return undefined;
  const phrase = calendarPhrase(order.created, { zone: timeZoneOf(order), now, saysToday: true });
  return phrase.charAt(0).toLowerCase() + phrase.slice(1);
}

/** If the bag contains some of the same dishes, warns of a double order. */
export const announcePlacedOrder =
  (orderId: string, text: 'checkout.orderFound' | 'checkout.earlierOrderPlaced') =>
  (_dispatch: CoreDispatch, getState: () => StoreState): void => {
    const state = getState();
    const namesOf = (lines: Line[]) => createOrderProductsQuantityNameString(select.menu.products(state), lines);
    const order = select.order.byId(orderId)(state);
    const ordered = order?.items ?? [];
    const isOrdered = (line: Line) => ordered.some(({ productId }) => productId === line.productId);
    const orderedAgain = select.bag.itemsWithValidity(state).filter(isOrdered);

    const dishes = namesOf(ordered);
    const time = formatOrderTime(order);
    const message = time ? t(TEXTS_WITH_TIME[text], { dishes, time }) : t(text, { dishes });
    if (orderedAgain.length === 0) {
      showToast(message);
      return;
    }
    const warning = t('checkout.orderedAlready', { dishes: namesOf(orderedAgain) });
    showAlert(t('checkout.orderedAlreadyTitle'), `${message} ${warning}`, [{ text: t('common.ok') }]);
  };
