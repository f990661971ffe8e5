import {
  collectProductSelectedModifiers,
  createModifiersCollection,
  getLowestPrice,
  type RootState,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { comparedPriceOf, EDealStepType, fillSteps } from '../../../utils/offers/dealSteps';
import { dealUnitPrice } from '../../../utils/offers/dealUnitPrice';
import { getItemSize } from '../../../utils/product/getItemSize';
import { createSingleProductPriceAndCalories } from '../../../utils/product/itemSummary';
import type { Deal, DealStepConfig } from './dealStepConfigs';

/** Without `selectedModifiers`, the item has its default modifiers. */
export type DealChoice = { id: string; selectedModifiers?: SelectedModifierGroup[] };

export type DealStepItem = ReturnType<typeof toDealStepItem>;

/** Which choices a buy-X-get-Y deal discounts, with the bag's items counted, too. */
function discountedAmong(choices: readonly DealChoice[], deal: Deal, state: RootState): DealChoice[] {
  const products = select.menu.products(state);
  const inBag = select.bag.productIdsForDeals(state).map((id): DealChoice => ({ id }));
  // Of items with the same price, `fillSteps` discounts the first. So begin with the last choice.
  const units = [...[...choices].reverse(), ...inBag].map((choice) => ({
    choice,
    productId: choice.id,
    price: comparedPriceOf(choice.id, products),
  }));
  return fillSteps(deal, units, products).flatMap(({ type, unit }) =>
    type === EDealStepType.GET && unit ? unit.choice : [],
  );
}

export function toDealStepItem(
  state: RootState,
  choice: DealChoice,
  deal: Deal,
  step: DealStepConfig,
  /** This choice and those of the other steps. If one of them is cheaper, it can get the discount instead. */
  choices: readonly DealChoice[],
) {
  const { id } = choice;
  const product = select.product.byId(id)(state);
  const { price: calculatedPrice = 0, calories } = select.product.basePriceAndCalories(id)(state);
  // For a combo without a price of its own, use the sum of its default items' prices.
  const defaultPrice = product.defaultPrice || calculatedPrice;
  const lowest = getLowestPrice({ ...product, defaultPrice }, select.menu.isHappyHour(state));
  const selectedModifiers =
    choice.selectedModifiers ?? collectProductSelectedModifiers(select.product.filledModifiers(id)(state));

  // Nobix gives no happy-hour price to an item that a deal discounts.
  const price = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) ? defaultPrice : lowest.price;
  const isBuyAndGet = step.onlyRegularPrice || step.isGetStep;
  const isDiscounted = !isBuyAndGet || discountedAmong(choices, deal, state).includes(choice);
  const dealPrice = !isDiscounted
    ? price
    : dealUnitPrice({
        regularPrice: price,
        priceDiscount: deal.applicability?.price,
        percentDiscount: deal.applicability?.percent,
        offerType: deal.type,
        buyCount: deal.applicability?.buyCount ?? 1,
        locationDiscountDown: select.user.store(state)?.metadata?.locationDiscountDown ?? false,
      });

  const groups = select.product.filledModifiersWithModifiers(id)(state);
  const collection = createModifiersCollection(groups, select.menu.itemGroups(state), select.menu.products(state));
  const baseCalories = Number.isNaN(Number(calories)) ? undefined : Number(calories);
  const totalsFor = (basePrice: number) =>
    createSingleProductPriceAndCalories(collection, selectedModifiers, { basePrice, baseCalories, defaultPrice });
  const totals = totalsFor(dealPrice);

  return {
    id,
    displayName: product.displayName ?? '',
    sizeName: getItemSize(select.menu.sizeGroups(state)[product.size ?? '']?.name, true),
    /** `undefined` if the product isn't a combo. */
    childItems: select.product.defaultChoices(id)(state).childItems,
    selectedModifiers,
    defaultPrice,
    currentPrice: lowest.price,
    priceType: lowest.type,
    dealPrice,
    totalPrice: totals.totalPrice,
    /** The price without the deal, but with the chosen modifiers. */
    totalDefaultPrice: totalsFor(defaultPrice).totalPrice,
    totalCalories: totals.totalCalories,
    modifiersString: totals.modifiersString,
  };
}

/** Returns, for example, "Corkscrew Fries (L)". A numeric size is not shortened: "Bone-In Wings (15)". */
const withSizeLetter = ({ displayName, sizeName }: DealStepItem) =>
  sizeName ? `${displayName} (${/^(\d+|.)/.exec(sizeName)?.[0]})` : displayName;

export const summarizeItems = (items: readonly DealStepItem[]) => ({
  totalPrice: items.reduce((sum, { totalPrice }) => sum + totalPrice, 0),
  totalCalories: items.reduce((sum, { totalCalories = 0 }) => sum + totalCalories, 0),
  displayName: items.map(withSizeLetter),
  modifiersString: items.flatMap(({ modifiersString }) => modifiersString || []),
});
