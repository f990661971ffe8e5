/*
 * Holds the state and actions of the bag's promo code field. The shown code is what the customer
 * typed or, failing that, the one that getPromoFieldState derives from the store and the latest
 * error. submit applies an unlocked code and removes a locked one, while submitTyped takes the
 * same path before checkout and tells whether checkout may open. Each attempt has its own
 * AbortController, through which changeCode keeps a code that was edited during the request from
 * coming back.
 */
import { apptentiveAddPromo, removeAppliedPromoCode, type StoreState } from '@corvane/core';
import { withPlainLetters } from '@corvane/format';
import { announce } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { logBagPromoCodeInfoEvent } from '../../../analytics/events/errors';
import { ERROR_CATEGORY } from '../../../analytics/vocabulary/errorValues';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY, ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { useIsLongWait } from '../../../hooks/app/useIsLongWait';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { deleteUncheckedPromoCode } from '../../../store/listeners/bag/promoCode';
import { select } from '../../../store/select/select';
import { isRejectedForGuests } from '../../../utils/offers/promoRejection';
import { getPromoFieldState, type PromoFieldFacts } from './promoFieldState';

/** The other brands show an applied code among the deals. */
export const showsAppliedCodeInField = isBrandIn(ENABLE_PROMO_UI_BRANDS);

/** For example, " säve-10 " becomes "save-10", or "SAVE10" at `ZAQ`. */
export const formatTypedCode = (typed: string) => {
  // The accents must go first: the filter below would otherwise drop the "ä", and " säve-10 "
  // would become "SVE10".
  const code = withPlainLetters(typed);
  return showsAppliedCodeInField ? code.replace(/[^a-z0-9]/gi, '').toUpperCase() : code.trim();
};

function usePromoCodeError(facts: PromoFieldFacts) {
  const errorData = getPromoFieldState(facts);
  const { errorMessage } = errorData;

  // An applied code can also fail later, for example because another restaurant rejects the code.
  useEffect(() => {
    if (errorMessage) logBagPromoCodeInfoEvent(ERROR_CATEGORY.BAG_PROMOCODE_ERROR, errorMessage);
  }, [errorMessage]);

  return errorData;
}

export function usePromoCodeField(onSignInAlertCall?: () => void) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { applyPromoCode, removePromoCode, resetErrorCache, error } = usePromoCode();
  const { getUserRewards } = useGetRewards();
  const applied = useAppSelector(select.bag.appliedPromoCode);
  // The location check counts only while isPromoCodeApplied is true. Without that condition, a
  // restaurant that rejects just a deal in the bag would put an error on the field.
  const appliesHere = useAppSelector(
    (state) => !select.bag.isPromoCodeApplied(state) || select.bag.isDealLocationApplicable(state),
  );
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isNewOms = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const hasPendingAlert = useAppSelector((state) => !!select.headerAlertBanner.reason(state));
  const errorData = usePromoCodeError({ error, applied, appliesHere, isLoggedIn, isNewOms });
  const [typed, setTyped] = useState<string>();
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isLongWait = useIsLongWait(isSubmitting);
  const submission = useRef<AbortController>(undefined);

  const isApplied = showsAppliedCodeInField && !!applied;
  const { errorCode, isUnchecked } = errorData;
  // An applied or rejected code can't be edited, only removed.
  const isLocked = isApplied || (!!errorCode && !isUnchecked);
  // Uses ?? and not ||, because a customer who clears the field has typed an empty text, which
  // must not bring back the failed code.
  const code = (isLocked ? undefined : typed) ?? errorData.defaultPromoCode ?? '';

  async function apply() {
    const controller = new AbortController();
    submission.current = controller;
    const refusal = await applyPromoCode(code, { signal: controller.signal });
    // Comes before all reactions to the result: a code that was deleted in the meantime must be
    // neither announced nor kept for after the sign-in.
    if (controller.signal.aborted) return void dispatch(deleteUncheckedPromoCode(code));
    // Tell screen readers about the success, because the field shows only a tick.
    if (showsAppliedCodeInField && select.bag.appliedPromoCode(getState()))
      announce(t('bag.promoCodeIsApplied', { code }));
    if (isRejectedForGuests(refusal) && !isLoggedIn) {
      resetErrorCache();
      dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code }));
      onSignInAlertCall?.();
    }
    if (isBrandIn(BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY) && isNewOms) getUserRewards();
  }

  async function remove() {
    if (showsAppliedCodeInField) {
      // With a pending header alert, the code is dropped without removePromoCode, so the removal
      // doesn't depend on the success of that call.
      if (applied && !hasPendingAlert) await removePromoCode(code);
      else dispatch(removeAppliedPromoCode());
      dispatch(slices.headerAlertBanner.actions.setHeaderAlertReason(undefined));
    } else if (applied) {
      dispatch(slices.bag.actions.removeOfferFromBagAction(applied.id));
    }
    resetErrorCache();
  }

  async function submit() {
    if (!code || isSubmitting) return;
    Keyboard.dismiss();
    setIsSubmitting(true);
    await (isLocked ? remove() : apply());
    setIsSubmitting(false);
    // Keep what the customer has typed during a long wait.
    setTyped((latest) => (latest === typed ? undefined : latest));
    void apptentiveAddPromo();
  }

  /** Called before checkout opens. Resolves with `false` if the typed code can't be applied. */
  async function submitTyped(): Promise<boolean> {
    // Checkout needs no request for an empty field, an applied or refused code, or one that is
    // neither typed nor unchecked. An unchecked code goes out again although typed was reset after
    // the last attempt.
    if (!code || isLocked || (!typed && !isUnchecked)) return true;
    await submit();
    // Read from the store, because applied still has the value of the render in which this
    // function was created.
    return !!select.bag.appliedPromoCode(getState());
  }

  return {
    ...errorData,
    waitMessage:
      isLongWait && !isLocked ? `${t('bag.promoCodeTakesLong')} ${t('bag.promoCodeCanBeDeleted')}` : undefined,
    code,
    isApplied,
    isLocked,
    changeCode(text: string) {
      setTyped(text);
      // The unchecked code must not return after the customer has deleted it.
      submission.current?.abort();
      if (isUnchecked) dispatch(deleteUncheckedPromoCode(code));
      if (isUnchecked || isSubmitting) resetErrorCache();
    },
    submit: () => void submit(),
    submitTyped,
  };
}
