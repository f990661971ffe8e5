/*
 * Puts the items chosen in a deal's steps into the bag, reports them to analytics and shows toasts
 * about discounted items. Adding comes first, and the state for the reports is read after it. The
 * announcing functions change nothing in the store and work from the state that their caller
 * passes in.
 */
import {
  addMultipleToBag,
  addToBag,
  addToBagQuick,
  type CoreDispatch,
  isEmptyRecord,
  type NewBagLine,
  type RootState,
  roundToCents,
} from '@corvane/core';
import { mParticleAddToCart, mParticleMultipleAddToCart } from '../../../analytics/customerData/commerceEvents';
import { logDealsAddToBag } from '../../../analytics/events/deals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { showBagNotificationTooltip } from '../../../components/notices/notices';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { select } from '../../../store/select/select';
import { mergeEqualBagItems } from '../../../utils/bag/mergeEqualBagItems';
import { getItemSize } from '../../../utils/product/getItemSize';
import type { DealStepItem } from './dealStepItem';

type Store = { dispatch: CoreDispatch; getState: () => RootState };

/**
 * The price is `currentPrice`, which `toDealStepItem` determines without the deal, and not
 * `dealPrice`. Two equal pies start as two lines with a quantity of 1.
 */
const lineOf = (item: DealStepItem): NewBagLine => ({
  productId: item.id,
  displayName: item.displayName,
  quantity: 1,
  modifierGroups: item.selectedModifiers,
  price: item.currentPrice,
  priceType: item.priceType,
  listName: ERouteNames.REWARDS,
});

export function addDealItems(items: readonly DealStepItem[], isMultistepDeal: boolean, { dispatch, getState }: Store) {
  if (items.length === 0) return;
  const lines = items.map(lineOf);

  // In a deal's steps, customers can't choose a combo's items, so `addToBagQuick` adds the default ones.
  const isCombo = ({ productId }: NewBagLine) => items.some(({ id, childItems }) => id === productId && childItems);
  // A line doesn't carry `childItems`, so `isCombo` looks for an item with the same product id.
  // Combos are dispatched one at a time, even in a multistep deal.
  for (const { modifierGroups: _, ...combo } of lines.filter(isCombo)) dispatch(addToBagQuick(combo));
  const singles = lines.filter((line) => !isCombo(line));
  // A multistep deal adds its remaining lines in one action, after equal ones are merged;
  // otherwise each line gets its own action.
  if (isMultistepDeal) dispatch(addMultipleToBag(mergeEqualBagItems(singles), LINE_EQUALITY_RULES));
  else for (const line of singles) dispatch(addToBag(line, LINE_EQUALITY_RULES));

  const state = getState();
  const place = select.analytics.storeForCustomerData(state);
  logDealsAddToBag(items.map(({ displayName }) => displayName).join(), select.user.orderOption(state));
  // `lines` still includes the combos, so this one event covers the whole deal. Other deals send
  // one event per item.
  if (isMultistepDeal) return void mParticleMultipleAddToCart(lines, place);
  for (const { displayName, id, currentPrice } of items) {
    void mParticleAddToCart({ displayName, productId: id, price: currentPrice, quantity: 1 }, place);
  }
}

/**
 * Without an item, a name or an image, there is no toast. `discount` is the reduced price, not the
 * amount saved: with a `buyCount` of 2, a `defaultPrice` of 3.5 and a `dealPrice` of 2.25, the
 * toast gets 7 and 4.5.
 */
export function announceDealItem(item: DealStepItem | undefined, buyCount: number, state: RootState) {
  const { image } = select.product.imageById(item?.id)(state);
  if (!item?.displayName || !image) return;
  showBagNotificationTooltip({
    name: item.displayName,
    image,
    price: roundToCents(item.defaultPrice * buyCount),
    discount: roundToCents(item.dealPrice * buyCount),
    itemSize: getItemSize(item.sizeName),
  });
}

/** With the new order system, does nothing, because `useDealAddedNotice` shows the toast. */
export function announceDiscountedItem(dealId: string | undefined, state: RootState) {
  const [line] = select.bag.discountBagItems(state);
  const isKnown = !select.remoteConfig.newOMSMigrationFlagEnabled(state) && !isEmptyRecord(select.bag.discount(state));
  // `line` is just the first discounted line of the bag, and it is announced only once this deal
  // is fulfilled.
  if (!line || !isKnown || !select.bag.getDealAlert(state, dealId).isDealFulfilled) return;
  const { displayName, defaultPrice = 0, size } = select.product.byId(line.productId)(state);
  showBagNotificationTooltip({
    name: displayName,
    image: select.product.imageById(line.productId)(state).image,
    price: roundToCents(defaultPrice),
    discount: line.price,
    itemSize: getItemSize(select.menu.sizeGroups(state)[size ?? '']?.name),
  });
}
