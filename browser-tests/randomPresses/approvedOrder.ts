import type { Sandbox } from '@corvane/sandbox';
import type { Page } from '@playwright/test';

/** What checkout shows of the order that a press on a pay button approves. */
export type ShownOrder = { total: string; place: string; time: string; lines: string[] };

type PlacedOrder = ReturnType<Sandbox['orders']['placed']>[number];

const MINUTE = 60_000;
/** The farthest "as soon as possible", which is a delivery. */
const LONGEST_ASAP = 75 * MINUTE;
/** A delivery's longer list is folded. */
const FOLDED_LINES = 3;

/** Nothing while another screen is in front, or the phone's wallet, which asks about what was approved before. */
export const readCheckout = (page: Page) =>
  page.evaluate((): ShownOrder | undefined => {
    const texts = (testIds: string) =>
      [...document.querySelectorAll<HTMLElement>(`[data-testid${testIds}]`)]
        .filter((element) => !element.closest('[inert], [aria-hidden=true]'))
        .map(({ textContent }) => textContent.replace(/\s+/g, ' ').trim());
    const [total] = texts('="reviewOrderTotalPrice"');
    if (!total || document.querySelector('dialog[open]')) return undefined;

    const quantities = texts('$="-reviewOrderItemQuantity"');
    const names = texts('$="-reviewOrderItemName"');
    return {
      total,
      place: texts('^="pickupLocation"').join(' '),
      time: [...texts('^="option-"][aria-checked=true'), ...texts('^="Delivery "][data-testid$="Field"')].join(' '),
      lines: names.map((name, index) => `${quantities[index]} ${name}`),
    };
  });

/** Where a placed order is another one than the customer approved. */
export function differences(shown: ShownOrder, order: PlacedOrder): string[] {
  const { items = [], storeData, deliveryAddress, pickupTime = '', created = '' } = order;
  const total = `$${order.total?.toFixed(2)}`;
  const street = deliveryAddress?.line1 ?? storeData?.contactDetails?.addressLine1 ?? '';
  const time = new Date(pickupTime)
    .toLocaleTimeString('en-US', { timeZone: storeData?.storeTimezone, hour: 'numeric', minute: '2-digit' })
    .replace(/\s/, ' ');
  const lines = items.map(({ quantity, description }) => `${quantity}x ${description}`);
  const areAllShown = lines.length === shown.lines.length || shown.lines.length === FOLDED_LINES;
  const isSoon = Date.parse(pickupTime) - Date.parse(created) < LONGEST_ASAP;

  return [
    total !== shown.total && `The total is ${total}`,
    !shown.place.includes(street) && `It is for ${street}`,
    !(/ASAP/i.test(shown.time) ? isSoon : shown.time.includes(time)) && `It is for ${time}`,
    !(areAllShown && shown.lines.every((line, index) => line.startsWith(lines[index] ?? '?'))) &&
      `It holds ${lines.join(', ')}`,
  ].filter((difference) => difference !== false);
}
