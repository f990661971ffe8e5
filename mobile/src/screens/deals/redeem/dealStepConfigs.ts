import type { MenuCategory, MenuProduct, MenuProducts, Offer } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import {
  EDealStepType,
  getAllSteps,
  getDiscountedIds,
  leaveOutByPrice,
  type MissingStep,
} from '../../../utils/offers/dealSteps';
import { BUY_X_GET_Y } from '../../../utils/offers/offerKinds';
import { canBeChosenFrom, getAvailableItems, getCombinedRelatedEligibleItems } from './eligibleItems';
import { toOrdinalNumber } from './numberWords';

export type Deal = Pick<Offer, 'type' | 'applicability'>;
type Menu = { products: MenuProducts; categories: readonly MenuCategory[] };

export type DealStepConfig = {
  /** True for deals that need several items, such as buy-X-get-Y deals. */
  isMultistepDeal: boolean;
  /** True for the "get" step of a buy-X-get-Y deal, whose items get cheaper. */
  isGetStep: boolean;
  /** True for the "buy" step of a buy-X-get-Y deal. */
  onlyRegularPrice: boolean;
  /** The preselected product. */
  selectedId?: string;
  /** One product for each tile. At Mervos and Nobix, all sizes of a product share a tile. */
  eligibleItems: MenuProduct[];
  /** Each size of a product is its own entry. */
  allEligibleItems: MenuProduct[];
  itemsHeader: string;
  selectLabel: string;
};

const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function getDealSteps(
  deal: Deal,
  { products, categories }: Menu,
  missingSteps?: readonly MissingStep[],
  /** The keys are the indexes of the steps. */
  chosen: Record<number, { id: string } | undefined> = {},
) {
  const entries = missingSteps?.length ? missingSteps : getAllSteps(deal).filter(({ menuIds }) => menuIds);
  const isBuyAndGet = BUY_X_GET_Y.includes(deal.type);
  const canBeChosen = canBeChosenFrom(products);
  const isMultistepDeal = isBuyAndGet || (deal.applicability?.buyCount ?? 1) > 1;
  const boughtIds = entries.flatMap(({ type }, at) => (type === EDealStepType.BUY && chosen[at]?.id) || []);

  function stepAt(index: number): DealStepConfig {
    const entry = isBuyAndGet ? entries[index] : undefined;
    const offered = entry && leaveOutByPrice(entry, deal, boughtIds, products);
    const ids = getDiscountedIds(offered ? offered.menuIds : deal.applicability?.eligibleIds);
    const allEligibleItems = getAvailableItems(products, categories, ids);
    const eligibleItems = getCombinedRelatedEligibleItems(products, categories, allEligibleItems);
    const leavesChoiceOpen = isNobix && eligibleItems.length > 1;

    return {
      isMultistepDeal,
      isGetStep: entry?.type === EDealStepType.GET,
      onlyRegularPrice: entry?.type === EDealStepType.BUY,
      selectedId: leavesChoiceOpen ? undefined : eligibleItems.find(canBeChosen)?.id,
      eligibleItems,
      allEligibleItems,
      itemsHeader: isMultistepDeal
        ? t('menu.productDetails.numPick', { num: toOrdinalNumber(index + 1) })
        : t('menu.productDetails.yourPick'),
      selectLabel: t('menu.productDetails.selectOne'),
    };
  }

  const count = entries.length || deal.applicability?.buyCount || 1;
  const later = Array.from({ length: count - 1 }, (_, at) => stepAt(at + 1));
  return [stepAt(0), ...later] as const;
}
