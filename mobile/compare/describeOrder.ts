/*
 * Turns an order record into lines of plain text, from its dishes and prices to its time and
 * instructions. `describeOrder` looks up the menu of the order's restaurant and hands it to
 * `describeFood`, which needs it to tell a removed default choice from one that was simply not
 * taken. Child items pass through `describeFood` again, as nested parts.
 */
import type { MenuProducts, OrderRecord, PricedLine } from '@corvane/core';
import type { CustomerApp } from './customerApp';
import { SANDBOX_BRAND_IDS } from './wishes';

type Food = Pick<PricedLine, 'productId' | 'quantity' | 'modifierGroups'> & { childItems?: Food[] };

/** For example, "2 pit-crew-strips (1 with-ranch-cup)". "0 with-pickles" stands for a removed default choice. */
function describeFood(menu: MenuProducts, { productId, quantity, modifierGroups = [], childItems = [] }: Food): string {
  // The choices that the menu preselects. A dish missing from the menu has none, so its choices
  // with quantity 0 are dropped below.
  const presets = (menu[productId]?.modifiers ?? [])
    .flatMap(({ modifierItems = [] }) => modifierItems)
    .flatMap(({ defaultQuantity, modifierProductId }) => (defaultQuantity ? [modifierProductId] : []));
  const choices = modifierGroups
    .flatMap(({ modifiers = [] }) => modifiers)
    .filter((choice) => choice.quantity || presets.includes(choice.productId))
    .map((choice) => `${choice.quantity} ${choice.productId}`);
  // Sorted, so that the order of groups and child items doesn't affect the text: "0 with-pickles"
  // comes before "1 with-ranch-cup".
  const parts = [...choices, ...childItems.map((child) => describeFood(menu, child))].sort();
  return `${quantity} ${productId}${parts.length > 0 ? ` (${parts.join(', ')})` : ''}`;
}

export function describeOrder({ brand, sandbox }: CustomerApp, order: OrderRecord): string[] {
  const { products: menu } = sandbox.catalog.menuOf(SANDBOX_BRAND_IDS[brand], order.storeData?.storeId ?? '');
  const { appliedTips, deliveryAddress, discounts = [], fees = [], fulfillment, items = [] } = order;
  // The pickup time of an ASAP order stays out of the text, so two such orders can differ in it
  // and still read alike.
  const isAsap = order.pickupTimeType === 'ASAP';
  return [
    ...items.map((item) => `${describeFood(menu, item)}: ${item.price}`),
    ...discounts.map(({ name, amount }) => `${name}: -${amount}`),
    ...fees.map(({ name, amount }) => `${name}: ${amount}`),
    `Tip: ${appliedTips?.driverTip ?? appliedTips?.serverTip ?? 0}`,
    `Total: ${order.total}`,
    ...(order.multiplePayments ?? []).map(
      ({ paymentType, maskedCardNumber }) => `Paid by ${paymentType} ${maskedCardNumber ?? ''}`,
    ),
    `${fulfillment?.fulfillmentType} ${fulfillment?.fulfillmentSubType ?? ''} from ${order.storeData?.storeId}`,
    ...(deliveryAddress
      ? [
          `To ${Object.values(deliveryAddress)
            .filter((part) => typeof part === 'string')
            .join(', ')}`,
        ]
      : []),
    `Time: ${isAsap ? 'as soon as possible' : order.pickupTime}`,
    `Instructions: ${order.instructions?.join(' ')}`,
  ];
}
