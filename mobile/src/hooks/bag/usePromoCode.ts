import { failureKind, isAbortedOrSignedOut, type StoreState } from '@corvane/core';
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
import { asPromoRejection } from '../../utils/offers/promoRejection';
import { showCallFailure } from '../../utils/texts/showCallFailure';

const REMOVE_CALL = { fixedCacheKey: 'shared-remove-promo' };

const { useApplyPromoCodeMutation, useRemovePromoCodeMutation } = queryApi.hooks;

/** All users share one call state: the bag shows the refusal of a code that came by a link. */
export function usePromoCode() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const aboveBagButton = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const [apply, applyCall] = useApplyPromoCodeMutation(APPLY_PROMO_CODE_OPTIONS);
  const [remove, removeCall] = useRemovePromoCodeMutation(REMOVE_CALL);

  /** Resolves with the refusal, if there is one. It also stays in `error` until `resetErrorCache`. */
  async function applyPromoCode(code: string, { toastMessage }: { toastMessage?: TextKey } = {}) {
    const customerId = select.user.customerId(getState());
    const pending = apply(await createPromoCodeRequest(code, getState));
    const { error } = await pending;
    // The call has ended with the member's session. They alone get the code with the next sign-in.
    if (customerId && isAbortedOrSignedOut(error)) {
      pending.reset();
      dispatch(slices.deferredPromoCode.actions.setDeferredPromoCode({ code, customerId }));
      return undefined;
    }
    // The field of the other brands shows a code that was typed there, but is out of sight when a link brings one.
    if (!error && (toastMessage || isBrandIn(ENABLE_PROMO_BANNER))) {
      const accepted = select.bag.appliedPromoCode(getState());
      if (accepted) dispatch(replaceDealsWithPromoCode(accepted.id, slices, toastMessage, aboveBagButton));
      else showToast(t(toastMessage ?? 'bag.promoCodeApplied'), EToastTypes.SUCCESS, aboveBagButton);
      pending.reset();
    }
    return asPromoRejection(error);
  }

  /** Tells the customer how it went, and resolves with whether the code is gone. */
  async function removePromoCode(code: string): Promise<boolean> {
    const { customerTimezone, deviceInfo, location } = await createPromoCodeRequest(code, getState);
    const pending = remove({ customerTimezone, deviceInfo, location, promocode: code });
    const { error } = await pending;
    pending.reset();

    const refusal = asPromoRejection(error);
    // A code that the back end does not hold is as good as removed.
    const isRemoved = !error || failureKind(refusal) === 'rejected';
    if (isRemoved) showToast(t('bag.promoRemoved'), EToastTypes.SUCCESS, aboveBagButton);
    else showCallFailure(error, refusal?.customerErrorMessage ?? t('common.genericError'), aboveBagButton);
    return isRemoved;
  }

  return {
    applyPromoCode,
    removePromoCode,
    isApplyingPromo: applyCall.isLoading,
    isRemovingPromo: removeCall.isLoading,
    error: asPromoRejection(applyCall.error),
    resetErrorCache: applyCall.reset,
  };
}
