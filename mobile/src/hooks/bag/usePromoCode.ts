import type { StoreState } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions, useToastOptions } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { ENABLE_PROMO_BANNER } from '../../config/features/offers';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { promoCodeRequest } from '../../store/promoCodeRequest';

type ToastSettings = { toastMessage?: TextKey; toastOptions?: ToastOptions };

const APPLY_CALL = { fixedCacheKey: 'shared-apply-promo' };

const { useApplyPromoCodeMutation } = queryApi.hooks;

/** All users share one call state: the bag shows the refusal of a code that came by a link. */
export function usePromoCode() {
  const appStore = useStore<StoreState>();
  const aboveBagButton = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const [apply, call] = useApplyPromoCodeMutation(APPLY_CALL);

  async function applyPromoCode(code: string, settings: ToastSettings = {}): Promise<void> {
    const { toastMessage = 'bag.promoCodeApplied', toastOptions = aboveBagButton } = settings;
    const pending = apply(await promoCodeRequest(code, appStore.getState));
    const { error } = await pending;
    if (error || !isBrandIn(ENABLE_PROMO_BANNER)) return;

    showToast(t(toastMessage), EToastTypes.SUCCESS, undefined, toastOptions);
    pending.reset();
  }

  return { applyPromoCode, isApplyingPromo: call.isLoading, isApplyed: call.isSuccess, error: call.error };
}
