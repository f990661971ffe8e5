import {
  failureKind,
  isAbortedOrSignedOut,
  isPromoCodeAlreadyApplied,
  removeAppliedPromoCode,
  type StoreState,
} from '@corvane/core';
import { EToastTypes, showToast, useToastOptions } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { ENABLE_PROMO_BANNER } from '../../config/features/offers';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { APPLY_PROMO_CODE_OPTIONS, createPromoCodeRequest } from '../../store/createPromoCodeRequest';
import { useAppDispatch } from '../../store/hooks';
import { replaceDealsWithPromoCode } from '../../store/replaceDealsWithPromoCode';
import { select } from '../../store/select/select';
import { asPromoCodeError } from '../../utils/offers/promoRejection';
import { showCallFailure } from '../../utils/texts/showCallFailure';

type ApplyOptions = {
  toastMessage?: TextKey;
  /** Cancels the call. It then resolves with `undefined`. */
  signal?: AbortSignal;
};

const REMOVE_CALL = { fixedCacheKey: 'shared-remove-promo' };

const { useApplyPromoCodeMutation, useRemovePromoCodeMutation } = queryApi.hooks;

/** All components share `isApplyingPromo` and `isRemovingPromo`, so that `PromoCodeLoader` notices each call. */
export function usePromoCode() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const aboveBagButton = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const [apply, applyCall] = useApplyPromoCodeMutation(APPLY_PROMO_CODE_OPTIONS);
  const [remove, removeCall] = useRemovePromoCodeMutation(REMOVE_CALL);

  /** Resolves with the error if the back end rejects the code or can't be reached. */
  async function applyPromoCode(code: string, { toastMessage, signal }: ApplyOptions = {}) {
    const customerId = select.user.customerId(getState());
    const request = await createPromoCodeRequest(code, getState);
    if (signal?.aborted) return undefined;
    let pending = apply(request);
    signal?.addEventListener('abort', () => pending.abort());
    let { error } = await pending;
    // An earlier response with the code's offer was lost. Only applying the code again returns the offer.
    if (!signal?.aborted && isPromoCodeAlreadyApplied(error)) {
      await remove({ ...request, hasLeftBag: true });
      if (signal?.aborted) return undefined;
      pending = apply(request);
      ({ error } = await pending);
    }
    if (signal?.aborted) return undefined;
    // The member's session has ended during the call. Save the code until the same member signs in again.
    if (customerId && isAbortedOrSignedOut(error)) {
      pending.reset();
      dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code, customerId }));
      return undefined;
    }
    const confirmsWithToast = !!toastMessage || isBrandIn(ENABLE_PROMO_BANNER);
    if (!error && confirmsWithToast) {
      const accepted = select.bag.appliedPromoCode(getState());
      if (accepted) dispatch(replaceDealsWithPromoCode(accepted.id, slices, toastMessage, aboveBagButton));
      else showToast(t(toastMessage ?? 'bag.promoCodeApplied'), EToastTypes.SUCCESS, aboveBagButton);
      pending.reset();
    }
    return asPromoCodeError(error);
  }

  const confirmRemoval = () => showToast(t('bag.promoRemoved'), EToastTypes.SUCCESS, aboveBagButton);

  /** Resolves with `true` if the back end no longer has the code. */
  async function removePromoCode(code: string): Promise<boolean> {
    // A code from before the sign-in isn't the member's yet, so the back end has nothing to remove.
    if (select.bag.appliedPromoCode(getState())?.isOfGuest) {
      dispatch(removeAppliedPromoCode());
      confirmRemoval();
      return true;
    }
    const pending = remove(await createPromoCodeRequest(code, getState));
    const { error } = await pending;
    pending.reset();

    const refusal = asPromoCodeError(error);
    // If the back end rejects the removal, it probably doesn't have the code. So treat the code as removed.
    const isRemoved = !error || failureKind(refusal) === 'rejected';
    if (isRemoved) confirmRemoval();
    else showCallFailure(error, refusal?.customerErrorMessage ?? t('common.genericError'), aboveBagButton);
    return isRemoved;
  }

  return {
    applyPromoCode,
    removePromoCode,
    isApplyingPromo: applyCall.isLoading,
    isRemovingPromo: removeCall.isLoading,
    /** Stays until the next `applyPromoCode` or until `resetErrorCache` is called. */
    error: asPromoCodeError(applyCall.error),
    resetErrorCache: applyCall.reset,
  };
}
