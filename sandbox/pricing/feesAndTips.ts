/*
 * Looks up the fees of an order and works out the tips that the app may offer for it. Fees come
 * from fixed tables in dollars, chosen by order option and then by state or brand. Tips start from
 * the bill's cents and leave as dollars.
 */
import {
  EOrderOption,
  ETipType,
  type Fee,
  type StoreInfo,
  type TallyResponse,
  type TipOption,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import { type Cents, toDollars } from '../money';
import { serviceOf } from '../orders/storeTimes';

const DELIVERY_FEE: Fee = {
  type: 'DELIVERY',
  name: 'Delivery Fee',
  amount: 3.99,
  legalDisclaimer: 'The delivery fee is not a tip for your driver.',
};
const SERVICE_FEE: Fee = { type: 'SERVICE', name: 'Service Fee', amount: 1.99 };

/** For deliveries, by the restaurant's US state. */
const STATE_FEES: Record<string, Fee[]> = {
  NY: [SERVICE_FEE],
  CO: [SERVICE_FEE, { type: 'RETAIL_DELIVERY', name: 'Retail Delivery Fee', amount: 0.29 }],
};
const PICKUP_FEES: Partial<Record<Brand, Fee[]>> = { ZAQ: [{ type: 'TAKEOUT', name: 'Takeout Fee', amount: 0.99 }] };

/**
 * Deliveries ignore the brand, and other orders ignore the state. A state without an entry adds
 * nothing to the delivery fee.
 */
export const feesFor = (brand: Brand, store: StoreInfo, option: EOrderOption): Fee[] =>
  option === EOrderOption.DELIVERY
    ? [DELIVERY_FEE, ...(STATE_FEES[store.contactDetails?.state ?? ''] ?? [])]
    : (PICKUP_FEES[brand] ?? []);

const MAX_TIP = 39;
const TIP_PERCENTS = [10, 15, 20];
const CARHOP_TIPS = [1, 2, 3];

/** A carhop brings the food to the car. */
function carhopTips(store: StoreInfo, total: Cents) {
  const presets = CARHOP_TIPS.map((amount) => ({ amount, text: `$${amount}` }));
  // This tip rounds the total up to the next dollar.
  const change = { type: ETipType.change, amount: toDollars(100 - (total % 100)), text: 'Keep the change' };
  // The express tip takes the place of the last preset, so there are three presets either way.
  return store.features?.hasMobileExpress ? [change, ...presets.slice(0, -1)] : presets;
}

/** Returns `{}` if the restaurant allows no tips for `option`. */
export function tipsFor(
  brand: Brand,
  store: StoreInfo,
  option: EOrderOption,
  { subTotal, total }: { subTotal: Cents; total: Cents },
): Pick<TallyResponse, 'tips' | 'preselectedTip' | 'maxTip'> {
  if (!serviceOf(store, option)?.isTippingEnabled) return {};
  const isDelivery = option === EOrderOption.DELIVERY;
  // 1099 cents at 15 percent gives 164.85, which is rounded to 165 and returned as 1.65. The cap
  // is in dollars, so it applies after the conversion.
  const amountAt = (percent: number) => Math.min(MAX_TIP, toDollars(Math.round((subTotal * percent) / 100)));
  const presets =
    brand === 'NOBIX' && !isDelivery
      ? carhopTips(store, total)
      : TIP_PERCENTS.map((percent) => ({ amount: amountAt(percent), percent, text: `${percent}%` }));
  // `type` comes before the spread so that the change tip keeps its own type.
  const tips: TipOption[] = [
    ...presets.map((preset, index) => ({ type: ETipType.fixed, ...preset, id: String(index + 1), currency: '$' })),
    { id: 'custom', type: ETipType.variable, amount: 0, text: 'Other', currency: '$' },
  ];
  const preselects = isDelivery || store.additionalFeatures?.isGoLocation;
  // Index 1 is the middle preset, which is 15 percent for a delivery.
  return { tips, preselectedTip: preselects ? tips[1] : undefined, maxTip: { amount: MAX_TIP, currency: '$' } };
}
