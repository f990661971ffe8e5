import { getPromoCodeText, type Offer, type StoreState } from '@corvane/core';
import { EToastTypes, showToast, useToastOptions } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED } from '../../config/features/offers';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useGetRewards } from '../rewards/useGetRewards';
import { usePromoCode } from './usePromoCode';

/** The returned function resolves with `true` if the promo code was removed. */
export function useRemovePromoCodeFromBag() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { removePromoCode } = usePromoCode();
  const { getUserRewards } = useGetRewards();
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });

  return async (promoCode: Offer): Promise<boolean> => {
    const isNewOms = select.remoteConfig.newOMSMigrationFlagEnabled(getState());
    if (isNewOms && isBrandIn(REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED)) {
      // Remove the code at the back end first, or the next load of the rewards would add it to the bag again.
      if (!(await removePromoCode(getPromoCodeText(promoCode) ?? ''))) return false;
      getUserRewards();
    } else {
      showToast(t('bag.promoRemoved'), EToastTypes.SUCCESS, toastOptions);
    }
    dispatch(slices.bag.actions.removeOfferFromBagAction(promoCode.id));
    return true;
  };
}
