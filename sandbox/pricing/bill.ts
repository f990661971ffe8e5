import {
  EOrderOption,
  ETallyDiscountProvidedType,
  ETipType,
  type Fee,
  type Offer,
  type StoreInfo,
  type TallyDiscount,
  type TallyResponse,
  type TipOption,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import { type Cents, sum, toCents, toDollars } from '../money';
import { serviceOf } from '../orders/storeTimes';
import { applyOffers, type Discounts } from './discounts';
import type { MenuPricedLine } from './menuPrices';

/** In thousandths of a percent, on the food after discounts. */
const TAX_RATES: Record<string, number> = { IL: 10_250, NY: 8_875, CO: 8_000 };
const OTHER_TAX_RATE = 8_250;

const DELIVERY_FEE: Fee = {
  type: 'DELIVERY',
  name: 'Delivery Fee',
  amount: 3.99,
  legalDisclaimer: 'The delivery fee is not a tip for your driver.',
};

const PICKUP_FEES: Partial<Record<Brand, Fee[]>> = { ZAQ: [{ type: 'TAKEOUT', name: 'Takeout Fee', amount: 0.99 }] };

const MAX_TIP = 39;
const TIP_PERCENTS = [10, 15, 20];
const CARHOP_TIPS = [1, 2, 3];

export type Bill = Pick<
  TallyResponse,
  'items' | 'subTotal' | 'discounts' | 'fees' | 'tax' | 'total' | 'tips' | 'preselectedTip' | 'maxTip'
>;

function tipsFor(brand: Brand, store: StoreInfo, option: EOrderOption, subTotal: Cents): Partial<Bill> {
  if (!serviceOf(store, option)?.isTippingEnabled) return {};
  const isDelivery = option === EOrderOption.DELIVERY;
  const amountAt = (percent: number) => Math.min(MAX_TIP, toDollars(Math.round((subTotal * percent) / 100)));
  const presets =
    brand === 'NOBIX' && !isDelivery
      ? CARHOP_TIPS.map((amount) => ({ amount, text: `$${amount}` }))
      : TIP_PERCENTS.map((percent) => ({ amount: amountAt(percent), percent, text: `${percent}%` }));
  const tips: TipOption[] = [
    ...presets.map((preset, index) => ({ ...preset, id: String(index + 1), type: ETipType.fixed, currency: '$' })),
    { id: 'custom', type: ETipType.variable, amount: 0, text: 'Other', currency: '$' },
  ];
  return { tips, preselectedTip: isDelivery ? tips[1] : undefined, maxTip: { amount: MAX_TIP, currency: '$' } };
}

function discountRecords({ amounts, portions }: Discounts<MenuPricedLine>): TallyDiscount[] {
  return [...amounts]
    .filter(([offer, amount]) => amount > 0 || !offer.autoDiscount)
    .map(([offer, amount]) => ({
      code: offer.userOfferId,
      omsOfferCode: offer.code,
      promocode: offer.promoCode,
      name: offer.name,
      type: offer.autoDiscount ? ETallyDiscountProvidedType.AUTO_DISCOUNT : ETallyDiscountProvidedType.OFFER_CODE,
      amount: toDollars(amount),
      applied: { success: amount > 0 },
      appliedItems: portions
        .filter((portion) => portion.offer === offer)
        .map(({ line, quantity, saving }) => ({
          lineItemId: line.shown.lineItemId,
          menuItemId: line.productId,
          quantity,
          amount: toDollars(saving),
        })),
    }));
}

export const discountsAt = (store: StoreInfo, lines: MenuPricedLine[], offers: Offer[]) =>
  applyOffers(lines, offers, store.metadata?.locationDiscountDown ?? false);

export const subTotalOf = (lines: MenuPricedLine[]): Cents => sum(lines, (line) => line.unitTotal * line.quantity);

/** The subtotal is before discounts, and the total is without a tip. */
export function billFor(
  brand: Brand,
  store: StoreInfo,
  option: EOrderOption,
  lines: MenuPricedLine[],
  offers: Offer[],
): Bill {
  const subTotal = subTotalOf(lines);
  const discounts = discountsAt(store, lines, offers);
  const food = subTotal - sum([...discounts.amounts.values()], Number);
  const tax = Math.round((food * (TAX_RATES[store.contactDetails?.state ?? ''] ?? OTHER_TAX_RATE)) / 100_000);
  const fees = option === EOrderOption.DELIVERY ? [DELIVERY_FEE] : (PICKUP_FEES[brand] ?? []);
  return {
    items: lines.map(({ shown }) => shown),
    subTotal: toDollars(subTotal),
    discounts: discountRecords(discounts),
    fees,
    tax: toDollars(tax),
    total: toDollars(food + tax + sum(fees, ({ amount }) => toCents(amount))),
    ...tipsFor(brand, store, option, subTotal),
  };
}
