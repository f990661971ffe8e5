import { ASAP, type RootState } from '@corvane/core';
import { noteUnexpectedContent } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { logCheckoutPromoCodeError } from '../../../analytics/events/checkoutErrors';
import { ERROR_CATEGORY } from '../../../analytics/vocabulary/errorValues';
import { EModalScreens } from '../../../config/navigation/routes';
import { useUnusedCodeReason } from '../../../hooks/bag/useUnusedCodeReason';
import { useIsMenuFetching } from '../../../hooks/menu/useProductsFetching';
import { useOnceInFront } from '../../../hooks/screen/useOnceInFront';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openBag } from '../../../utils/navigation/openTab';
import { createNotServedParams } from '../time/createNotServedParams';
import { promoCodeProblem } from './mustNotifyBeforePayment';
import type { CheckoutPricing } from './useCheckoutPricing';

const holdsNoDish = (state: RootState) => select.bag.itemsWithValidity(state).length === 0;

/** The bag offers to load a menu that has failed. */
const lacksMenu = (state: RootState) => !select.menu.hasProducts(state);

/** An order on its way can no longer be changed, and has a page of its own to lead to. */
function useOnceUnlessPaying<Value>(value: Value | undefined, act: (value: Value) => void): void {
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  useOnceInFront(isBeingPaid ? undefined : value, (present) => {
    noteUnexpectedContent();
    act(present);
  });
}

/** Tells the customer a total that has risen by itself, and any total after a refused payment. */
export function useNewTotalNotice({ isPriced }: CheckoutPricing): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const newTotal = useAppSelector(select.tally.totalAmount);
  const { original, seen } = useAppSelector(select.tally.data);
  const isNew = useAppSelector(select.tally.hasUnannouncedTotal);
  const hasPendingOrder = useAppSelector(select.order.paymentStage) === 'unknown';

  useOnceInFront(isPriced && isNew, () => {
    dispatch(slices.tally.actions.markTotalAnnounced());
    noteUnexpectedContent();
    if (original.total === seen?.total) showToast(t('checkout.paymentGenericError'), EToastTypes.ERROR);
    else navigation.navigate('CHECKOUT_ERROR_MODAL', { newTotal, hasPendingOrder });
  });
}

/** Takes the customer to the bag, or to the list of its changes, when the bag can't be ordered as it is. */
export function useSendBackToBag({ error, isPriced }: CheckoutPricing): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const unusedCodeReason = useUnusedCodeReason();
  const verdict = useAppSelector(promoCodeProblem);

  useOnceUnlessPaying(isPriced ? verdict : undefined, (reason) => {
    dispatch(slices.headerAlertBanner.actions.setHeaderAlertReason(reason));
    const shownText = reason === 'expired' ? unusedCodeReason : t('bag.promoCodeBetterOfferMessage');
    logCheckoutPromoCodeError(ERROR_CATEGORY.CHECKOUT_PROMOCODE_ERROR, shownText, '');
    openBag();
  });

  useOnceUnlessPaying(error, ({ name, meta }) => {
    if (meta?.unavailableItemsIds || meta?.priceChangesItems) navigation.navigate(EModalScreens.BAG_CHANGES, meta);
    if (name !== 'AbortError') return;
    openBag();
    showToast(t('tally.error'), EToastTypes.INFO);
  });

  // The bag asks the same before checkout. The restaurant can be changed here, too.
  const storeWithoutDeal = useAppSelector((state) => {
    const isRestricted = !!select.bag.appliedDiscounts(state)[0]?.locationRestrictions;
    return isRestricted && !select.bag.isDealLocationApplicable(state) ? select.user.storeId(state) : undefined;
  });
  useOnceUnlessPaying(storeWithoutDeal, () => navigation.navigate(EModalScreens.DEALS_ALERT));

  // The restaurant that was picked meanwhile may sell nothing of what the bag held.
  const isMenuFetching = useIsMenuFetching();
  const cannotBePriced = useAppSelector((state) => holdsNoDish(state) || lacksMenu(state));
  useOnceUnlessPaying(cannotBePriced && !isMenuFetching, () => openBag());

  const refusedIds = useAppSelector(select.order.refusedIds);
  useOnceUnlessPaying(refusedIds.join(), () => {
    navigation.navigate(EModalScreens.BAG_CHANGES, { unavailableItemsIds: refusedIds });
  });

  const unsoldIds = useSelectorAsTimePasses(select.bag.productsNotSoldAtChosenTime);
  const chosenTime = useAppSelector(select.checkout.scheduledTime) ?? ASAP;
  const [servedTime, setServedTime] = useState<string>();
  if (unsoldIds.length === 0 && servedTime !== chosenTime) setServedTime(chosenTime);

  useOnceUnlessPaying(unsoldIds.length > 0 ? [chosenTime, ...unsoldIds].join() : undefined, () => {
    const formerTime = servedTime === chosenTime ? undefined : servedTime;
    const params = dispatch((_, getState) => createNotServedParams(getState(), formerTime));
    navigation.navigate(EModalScreens.BAG_CHANGES, params);
  });
}
