import { ASAP, type RootState } from '@corvane/core';
import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { logCheckoutPromoCodeError } from '../../../analytics/events/checkoutErrors';
import { ERROR_CATEGORY } from '../../../analytics/vocabulary/errorValues';
import { EModalScreens } from '../../../config/navigation/routes';
import { useUnusedPromoCodeReason } from '../../../hooks/bag/useUnusedPromoCodeReason';
import { useIsMenuFetching } from '../../../hooks/menu/useProductsFetching';
import { useOnceWhenFocused } from '../../../hooks/screen/useOnceWhenFocused';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openBag } from '../../../utils/navigation/openTab';
import { createNotServedParams } from '../time/createNotServedParams';
import { promoCodeProblem } from './mustNotifyBeforePayment';
import type { CheckoutPricing } from './useCheckoutPricing';

const holdsNoDish = (state: RootState) => select.bag.itemsWithValidity(state).length === 0;

const lacksMenu = (state: RootState) => !select.menu.hasProducts(state);

/** Waits until no payment is running, because `act` could open the bag. */
function useOnceUnlessPaying<Value>(value: Value | undefined, act: (value: Value) => void): void {
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  useOnceWhenFocused(isBeingPaid ? undefined : value, (present) => {
    ignoreTouchesOnNewContent();
    act(present);
  });
}

/** If the total of a rejected order hasn't changed, shows an error toast instead. */
export function useNewTotalNotice({ isPriced }: CheckoutPricing): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const newTotal = useAppSelector(select.tally.totalAmount);
  const { rejectedTotal } = useAppSelector(select.tally.data);
  const isUnannounced = useAppSelector(select.tally.hasUnannouncedTotal);
  const hasPendingOrder = useAppSelector(select.order.paymentStage) === 'unknown';

  useOnceWhenFocused(isPriced && isUnannounced, () => {
    dispatch(slices.tally.actions.markTotalAnnounced());
    ignoreTouchesOnNewContent();
    if (newTotal === rejectedTotal) showToast(t('checkout.paymentGenericError'), EToastTypes.ERROR);
    else navigation.navigate('CHECKOUT_ERROR_MODAL', { newTotal, hasPendingOrder });
  });
}

/** Can also open a page that explains the problem. */
export function useReturnToBagOnProblem({ error, isPriced }: CheckoutPricing): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const unusedCodeReason = useUnusedPromoCodeReason();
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

  // The customer can change the restaurant in checkout, and the deal may not apply there.
  const storeWithoutDeal = useAppSelector((state) => {
    const isRestricted = !!select.bag.appliedDiscounts(state)[0]?.locationRestrictions;
    return isRestricted && !select.bag.isDealLocationApplicable(state) ? select.user.storeId(state) : undefined;
  });
  useOnceUnlessPaying(storeWithoutDeal, () => navigation.navigate(EModalScreens.DEALS_ALERT));

  const isMenuFetching = useIsMenuFetching();
  const cannotBePriced = useAppSelector((state) => holdsNoDish(state) || lacksMenu(state));
  useOnceUnlessPaying(cannotBePriced && !isMenuFetching, () => openBag());

  const refusedIds = useAppSelector(select.order.unorderableProductIds);
  useOnceUnlessPaying(refusedIds.join(), () => {
    navigation.navigate(EModalScreens.BAG_CHANGES, { unavailableItemsIds: refusedIds });
  });

  const unsoldIds = useTimeDependentSelector(select.bag.productIdsNotServedAtOrderTime);
  const chosenTime = useAppSelector(select.checkout.scheduledTime) ?? ASAP;
  const [servedTime, setServedTime] = useState<string>();
  if (unsoldIds.length === 0 && servedTime !== chosenTime) setServedTime(chosenTime);

  useOnceUnlessPaying(unsoldIds.length > 0 ? [chosenTime, ...unsoldIds].join() : undefined, () => {
    const formerTime = servedTime === chosenTime ? undefined : servedTime;
    const params = dispatch((_, getState) => createNotServedParams(getState(), formerTime));
    navigation.navigate(EModalScreens.BAG_CHANGES, params);
  });
}
