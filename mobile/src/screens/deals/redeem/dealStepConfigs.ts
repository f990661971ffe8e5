import { type MenuCategory, type MenuProduct, type MenuProducts, type Offer, sumOf } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { EDealStepType, getDiscountedIds, itemsPerStep, type MissingStep } from '../../../utils/offers/dealSteps';
import { BUY_X_GET_Y, BUY_X_GET_Y_DEAL_TYPES } from '../../../utils/offers/offerKinds';
import { canBeChosenFrom, getAvailableItems, getCombinedRelatedEligibleItems } from './eligibleItems';
import { toNumberWord, toOrdinalNumber } from './numberWords';

/** An offer (also called "deal"), reduced to the fields that determine its steps and prices. */
export type Deal = Pick<Offer, 'type' | 'applicability'>;
type Menu = { products: MenuProducts; categories: readonly MenuCategory[] };

/** A step of a deal, in which the customer chooses one or more items. */
export type DealStepConfig = {
  /**
   * True for deals that need several items, such as buy-X-get-Y deals. `DealStepPage` then describes the whole deal
   * instead of a single item.
   */
  isMultistepDeal: boolean;
  /** True for the "get" step of a buy-X-get-Y deal: the deal lowers the price of this step's items. */
  isGetStep: boolean;
  /** True for the "buy" step of a buy-X-get-Y deal: its items cost their regular price. */
  onlyRegularPrice: boolean;
  /** The exact number of items to choose in this step. */
  toSelect: number;
  /** The id of the preselected product. */
  selectedId?: string;
  /** The products to choose from, one for each tile. At Mervos and Nobix, all sizes of a product share a tile. */
  eligibleItems: MenuProduct[];
  /** All products to choose from. Each size of a product is its own entry. */
  allEligibleItems: MenuProduct[];
  itemsHeader: string;
  selectLabel: string;
};

const isNobix = isBrandIn(BRAND_IDS.Nobix);

function allEntriesOf({ applicability = {} }: Deal): MissingStep[] {
  const { buyIds = [], getIds = [], buyCount, getCount } = applicability;
  return [
    ...buyIds.map((entry) => ({ ...entry, type: EDealStepType.BUY, count: itemsPerStep(buyIds, buyCount) })),
    ...getIds.map((entry) => ({ ...entry, type: EDealStepType.GET, count: itemsPerStep(getIds, getCount) })),
  ];
}

function stepEntriesOf(deal: Deal, missingSteps: readonly MissingStep[] = []): readonly MissingStep[] {
  const entries = missingSteps.length > 0 ? missingSteps : allEntriesOf(deal);
  // At Nobix, the customer chooses one item per step. So an entry with a `count` of 3 becomes three steps.
  return isNobix ? entries.flatMap((entry) => Array<MissingStep>(entry.count).fill({ ...entry, count: 1 })) : entries;
}

function countSteps({ type, applicability = {} }: Deal, entries: readonly MissingStep[]): number {
  const { eligibleIds = [], buyCount, maxRecurrence } = applicability;
  if (BUY_X_GET_Y_DEAL_TYPES.includes(type)) return entries.length || eligibleIds.length;
  return sumOf(entries, ({ count }) => count) || (buyCount ?? (isNobix ? 1 : (maxRecurrence ?? 1)));
}

/** Returns the steps in which the customer chooses a deal's items. */
export function getDealSteps(deal: Deal, { products, categories }: Menu, missingSteps?: readonly MissingStep[]) {
  const entries = stepEntriesOf(deal, missingSteps);
  const isBuyAndGet = BUY_X_GET_Y.includes(deal.type);
  const canBeChosen = canBeChosenFrom(products);
  const isMultistepDeal = isBuyAndGet || (deal.applicability?.buyCount ?? 1) > 1;

  function stepAt(index: number): DealStepConfig {
    const entry = isBuyAndGet ? entries[index] : undefined;
    const ids = getDiscountedIds(entry ? entry.menuIds : deal.applicability?.eligibleIds);
    const allEligibleItems = getAvailableItems(products, categories, ids);
    const eligibleItems = getCombinedRelatedEligibleItems(products, allEligibleItems);
    const toSelect = Math.max(1, Math.min(entry?.count ?? 1, eligibleItems.filter(canBeChosen).length));
    const leavesChoiceOpen = isNobix && eligibleItems.length > 1;

    return {
      isMultistepDeal,
      isGetStep: entry?.type === EDealStepType.GET,
      onlyRegularPrice: entry?.type === EDealStepType.BUY,
      toSelect,
      selectedId: leavesChoiceOpen ? undefined : allEligibleItems.find(canBeChosen)?.id,
      eligibleItems,
      allEligibleItems,
      itemsHeader: isMultistepDeal
        ? t('menu.productDetails.numPick', { num: toOrdinalNumber(index + 1) })
        : t('menu.productDetails.yourPick'),
      selectLabel: isBuyAndGet
        ? t('dealDetails.select', { number: toNumberWord(toSelect) })
        : t('menu.productDetails.selectOne'),
    };
  }

  const later = Array.from({ length: Math.max(0, countSteps(deal, entries) - 1) }, (_, at) => stepAt(at + 1));
  return [stepAt(0), ...later] as const;
}
