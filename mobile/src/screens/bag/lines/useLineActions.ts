/*
 * Builds the four handlers of a bag line: remove, modify, increment and decrement. Each one passes
 * through the same guard, which refuses the press while the line is being ordered. After that, a
 * handler logs the press and dispatches to the bag slice, and may show a toast or open the
 * product. Handlers read the store at the moment of the press, and those that need the bag as it
 * was take that state before they dispatch.
 */
import { apptentiveRemoveFromBag, type BagLine, type RootState } from '@corvane/core';
import { EToastTypes, showToast, useToastOptions } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { logCTABagEvents, logCustomizeEvent, logRemoveFromBag } from '../../../analytics/events/bag';
import { ANALYTICS_CTA_CLICK } from '../../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { announceQuantityLimit } from '../../../hooks/bag/quantityLimits';
import { useCheckLineBeingOrdered } from '../../../hooks/bag/useCheckLineBeingOrdered';
import { useGetProductData } from '../../../hooks/product/useGetProductData';
import { useStoreInfoForLogEvents } from '../../../hooks/stores/useStoreInfoForLogEvents';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useKeepLinesInPlace } from '../StableLinesProvider';
import { toAnalyticsLine } from './toAnalyticsLine';
import { useOpenLine } from './useOpenLine';

const { clearDiscountToRemove, decrementBagItem, incrementBagItem, markItemsToRemove, removeMarkedItems } =
  slices.bag.actions;

/**
 * What the card shows for the line. The handlers use it for analytics and toasts, so that both
 * match what the customer saw.
 */
type Shown = { name: string; unitPrice: number; isFavorite: boolean };

export function useLineActions(line: BagLine, { name, unitPrice, isFavorite }: Shown) {
  const { lineItemId, productId, quantity } = line;
  const dispatch = useAppDispatch();
  // The store itself, not a selector, because the handlers need fresh state on a press and no
  // rerender when it changes.
  const appStore = useStore<RootState>();
  const openLine = useOpenLine();
  const reportPress = useKeepLinesInPlace();
  const refuseOrderedLine = useCheckLineBeingOrdered();
  const productDataOf = useGetProductData();
  const { viewPdpWithMParticle } = useStoreInfoForLogEvents();
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });

  function remove() {
    const state = appStore.getState();
    // Overrides the value from toAnalyticsLine, so a combo is reported here with its own modifier
    // groups and not with those of its items.
    const selectedModifiers = line.modifierGroups;
    const record = productDataOf({ ...toAnalyticsLine(line), selectedModifiers, price: unitPrice, isFavorite });
    logCTABagEvents(ANALYTICS_CTA_CLICK.REMOVE, name);
    logRemoveFromBag([record], select.user.orderOption(state), select.user.storeId(state));
    void apptentiveRemoveFromBag();

    // This only marks the line, so the removal can still be undone. Calling modify on a line later
    // drops the marked ones.
    dispatch(markItemsToRemove([lineItemId]));
    // Looks at the state from before the marking, and at the first applied discount alone. With no
    // discount, nothing is cleared.
    if (select.bag.appliedDiscounts(state)[0]?.isCheckLevel) dispatch(clearDiscountToRemove());
    if (isBrandIn(BRAND_IDS.Nobix)) {
      showToast(t('bag.itemRemoved', { item: name }), EToastTypes.SUCCESS, toastOptions);
    }
  }

  function modify() {
    if (isBrandIn(BRAND_IDS.Nobix)) logCustomizeEvent(name);
    else logCTABagEvents(ANALYTICS_CTA_CLICK.MODIFY, name);
    // Lines still marked for removal go for good before the product opens.
    dispatch(removeMarkedItems());
    viewPdpWithMParticle({ productId, displayName: name, totalPrice: unitPrice, quantity });
    openLine(line, name);
  }

  function increment() {
    const before = appStore.getState();
    logCTABagEvents(ANALYTICS_CTA_CLICK.QTY_UP, name);
    dispatch(incrementBagItem(lineItemId));

    const value = select.user.maxAllowedItems(before);
    const isCondiment = select.bag.condiments(before).some((condiment) => condiment.lineItemId === lineItemId);
    // The state is older than the increment, hence the + 1. With a limit of 10 and 9 condiments
    // before, 9 + 1 equals 10 and the condiment toast appears. With 8 before, the general quantity
    // check runs instead.
    if (!isCondiment || select.bag.condimentQuantity(before) + 1 !== value)
      return announceQuantityLimit(before, productId, name);
    showToast(t('menu.productDetails.condimentsLimit', { value }), EToastTypes.SUCCESS, toastOptions);
  }

  function decrement() {
    logCTABagEvents(ANALYTICS_CTA_CLICK.QTY_DOWN, name);
    dispatch(decrementBagItem(lineItemId));
  }

  // The order matters: a refused press must neither be reported to the provider that keeps lines
  // in place nor change the bag, and an accepted one is reported before the bag changes.
  const unlessOrdered = (change: () => void) => () => {
    // While an order with this line is being sent, a change would come too late, so only show a toast.
    if (refuseOrderedLine(lineItemId)) return;
    reportPress();
    change();
  };

  return {
    remove: unlessOrdered(remove),
    modify: unlessOrdered(modify),
    increment: unlessOrdered(increment),
    decrement: unlessOrdered(decrement),
  };
}
