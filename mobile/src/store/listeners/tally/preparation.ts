import {
  type BagLine,
  EPickUpOptions,
  isEmptyRecord,
  type ListenerApi,
  type ListenerRegistrar,
  prepareForTallyRequest,
  type RootState,
  type Slices,
  setBagItems,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_PICKUP_OPTIONS, SELECT_DEFAULT_PICKUP_OPTION } from '../../../config/features/checkout';
import { prepareItemsInTheBag } from '../../../utils/bag/prepareItemsInTheBag';
import { updateBagItemsPrices } from '../../../utils/bag/refreshPrices';
import { isHappyHour } from '../../../utils/hours/isStoreOpen';
import { select } from '../../select/select';
import { reservedLineIds } from '../bag/replaceValidLines';

/** The option that the app chooses for the customer, if any. */
function presetPickupOption(state: RootState): EPickUpOptions | undefined {
  const usable = select.checkout.usablePickupOptions(state);
  if (select.checkout.availablePickUpOptions(state).length === 1) return usable[0];
  const hasDefault = isBrandIn(SELECT_DEFAULT_PICKUP_OPTION) && isEmptyRecord(select.tally.tallyOriginal(state));
  return hasDefault && usable.includes(EPickUpOptions.PICKUP) ? EPickUpOptions.PICKUP : undefined;
}

function setPickupOption({ checkout }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const option = presetPickupOption(state) ?? select.checkout.selectedOptionForPickUp(state);
  dispatch(checkout.actions.setOptionForPickUp(option));
}

/** Nothing when the back end has given no discount. Under one that no longer fits the bag, the lines stay as they are. */
function linesAtDiscountedPrices(state: RootState): BagLine[] | undefined {
  const discountLines = select.bag.discountBagItems(state);
  if (!select.bag.isDiscountAutomatic(state) || discountLines.length === 0) return undefined;

  const lines = select.bag.itemsWithValidity(state);
  const isMarked = ({ lineItemId }: BagLine) => select.bag.itemIdsToRemove(state).includes(lineItemId);
  const discounted = prepareItemsInTheBag(
    lines.filter((line) => !isMarked(line)),
    discountLines,
    select.menu.products(state),
    select.user.yourRewardsOffers(state),
    reservedLineIds(state),
  );
  return discounted ? [...discounted, ...lines.filter(isMarked)] : lines;
}

function linesAtMenuPrices(state: RootState): BagLine[] {
  const hasHappyHourPrices = select.remoteConfig.showFutureOrder(state)
    ? isHappyHour(select.user.store(state), select.checkout.menuTime(state))
    : select.menu.isHappyHour(state);
  return updateBagItemsPrices(select.bag.itemsWithValidity(state), select.menu.products(state), hasHappyHourPrices);
}

function refreshPrices({ dispatch, getState }: ListenerApi) {
  const state = getState();
  // Where the phone works the discount out, this also starts that.
  dispatch(setBagItems(linesAtDiscountedPrices(state) ?? linesAtMenuPrices(state)));
}

/** An effect that gives `undefined` can't wait, and the pricing call reads its body from the state right afterwards. */
export const addPrepareForTallyListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: prepareForTallyRequest,
    effect(_action, api): undefined {
      if (isBrandIn(BRANDS_WITH_PICKUP_OPTIONS)) setPickupOption(slices, api);
      api.dispatch(slices.payment.actions.resetPaymentData());
      refreshPrices(api);
    },
  });
