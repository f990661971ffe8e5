import {
  type EOrderOption,
  ETallyDiscountProvidedType,
  type Fee,
  type MenuProducts,
  type Offer,
  type StoreInfo,
  type TallyDiscount,
  type TallyResponse,
} from '@corvane/core/domain';
import type { Brand } from '../brand';
import { type Cents, sum, toCents, toDollars } from '../money';
import { FEE_WAIVER_ID, MANAGERS_DISCOUNT_ID } from '../offers/offerFrom';
import { applyOffers, type Discounts } from './discounts';
import { feesFor, tipsFor } from './feesAndTips';
import { type MenuPricedLine, regularPriceOf } from './menuPrices';

/** The tax rates by state, in thousandths of a percent: 10_250 is 10.25%. Fees aren't taxed. */
const TAX_RATES: Record<string, number> = { IL: 10_250, NY: 8_875, CO: 8_000 };
const OTHER_TAX_RATE = 8_250;

/** The back end's API calls this a tally. */
export type Bill = Pick<
  TallyResponse,
  'items' | 'subTotal' | 'discounts' | 'fees' | 'tax' | 'total' | 'tips' | 'preselectedTip' | 'maxTip'
>;

function kindOf(brand: Brand, offer: Offer): ETallyDiscountProvidedType {
  if (offer.autoDiscount) return ETallyDiscountProvidedType.AUTO_DISCOUNT;
  if (offer.posDiscountId === MANAGERS_DISCOUNT_ID) return ETallyDiscountProvidedType.POS_DISCOUNT;
  if (offer.priceInPoints) return ETallyDiscountProvidedType.CERTIFICATE;
  return offer.promoCode && brand === 'NOBIX'
    ? ETallyDiscountProvidedType.PROMO_CODE
    : ETallyDiscountProvidedType.OFFER_CODE;
}

/** Waives all fees except the service fee. The `appliedItems` are these fees, and not lines of the bag. */
function waiverOf(fees: Fee[]): TallyDiscount {
  const waived = fees.filter(({ type }) => type !== 'SERVICE');
  return {
    amount: toDollars(sum(waived, ({ amount }) => toCents(amount))),
    applied: { success: waived.length > 0 },
    appliedItems: waived.map(({ type, amount }) => ({ menuItemId: type, quantity: 1, amount })),
  };
}

function discountRecords(brand: Brand, { amounts, portions }: Discounts<MenuPricedLine>, fees: Fee[]): TallyDiscount[] {
  return [...amounts]
    .filter(([offer, amount]) => amount > 0 || !offer.autoDiscount)
    .map(([offer, amount]) => ({
      code: offer.userOfferId,
      omsOfferCode: offer.code,
      promocode: offer.promoCode,
      name: offer.name,
      type: kindOf(brand, offer),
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
      ...(offer.posDiscountId === FEE_WAIVER_ID && waiverOf(fees)),
    }));
}

/** The rules, such as rounding, depend on the brand and the restaurant. */
export const calculateDiscounts = (
  brand: Brand,
  store: StoreInfo,
  lines: MenuPricedLine[],
  offers: Offer[],
  menu: MenuProducts,
) =>
  applyOffers(lines, offers, {
    roundsDown: store.metadata?.locationDiscountDown ?? false,
    isPerUnit: brand === 'MERVOS',
    countsComboOnce: brand !== 'NOBIX',
    countsRegularPrices: brand === 'NOBIX',
    menuPriceOf: (productId) => menu[productId] && regularPriceOf(menu[productId]),
  });

export const savingOf = (discounts: TallyDiscount[] = []): Cents => sum(discounts, ({ amount }) => toCents(amount));

/** The price before offers, tax and fees. */
export const subTotalOf = (lines: MenuPricedLine[]): Cents => sum(lines, (line) => line.unitTotal * line.quantity);

/** The lines must have their menu prices. Discounts don't reduce the subtotal, and the total contains no tip. */
export function billFor(
  brand: Brand,
  store: StoreInfo,
  option: EOrderOption,
  lines: MenuPricedLine[],
  offers: Offer[],
  menu: MenuProducts,
): Bill {
  const subTotal = subTotalOf(lines);
  const discounts = calculateDiscounts(brand, store, lines, offers, menu);
  const food = subTotal - sum([...discounts.amounts.values()], Number);
  const tax = Math.round((food * (TAX_RATES[store.contactDetails?.state ?? ''] ?? OTHER_TAX_RATE)) / 100_000);
  const fees = feesFor(brand, store, option);
  const records = discountRecords(brand, discounts, fees);
  const total = subTotal - savingOf(records) + tax + sum(fees, ({ amount }) => toCents(amount));
  // ZAQ's servers omit `discounts` if the offers don't reduce the price.
  const isSilent = brand === 'ZAQ' && records.length > 0 && savingOf(records) === 0;
  return {
    items: lines.map(({ shown }) => shown),
    subTotal: toDollars(subTotal),
    discounts: isSilent ? undefined : records,
    fees,
    tax: toDollars(tax),
    total: toDollars(total),
    ...tipsFor(brand, store, option, { subTotal, total }),
  };
}
