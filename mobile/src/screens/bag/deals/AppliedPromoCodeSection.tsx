import type { Offer } from '@corvane/core';
import { EToastTypes, ParagraphStrong, showToast, useToastOptions } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY,
  REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED,
} from '../../../config/features/offers';
import { usePromoCode } from '../../../hooks/bag/usePromoCode';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { useAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getPromoCodeText } from '../../../utils/offers/getPromoCodeText';
import { hasOfferEnded, isOutsideOfferHours } from '../../../utils/offers/usableOffers';
import { BagSectionHeader } from '../BagSectionHeader';
import { greyBorder } from '../lines/lineLook';
import { BagDealCard, DealAlert, DealLink, SelectItemsLink } from './BagDealCard';
import { takeOfferOut } from './takeOfferOut';
import { useBagDeals } from './useBagDeals';

export function AppliedPromoCodeSection({ promoCode }: { promoCode: Offer }) {
  const dispatch = useAppDispatch();
  const { removePromoCode } = usePromoCode();
  const { getUserRewards } = useGetRewards();
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const { isDealFulfilled, message, areItemsAdded } = useBagDeals(promoCode);
  const appliesHere = useAppSelector(select.bag.isDealLocationApplicable);
  const isNewOms = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const store = useAppSelector(select.user.store);
  const isExpired = useAsTimePasses(
    () => hasOfferEnded(promoCode, store?.storeTimezone) || isOutsideOfferHours(promoCode, store),
  );

  async function remove() {
    if (isNewOms && isBrandIn(REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED)) {
      // While the back end holds the code, the next load of the rewards would bring it back.
      if (!(await removePromoCode(getPromoCodeText(promoCode) ?? ''))) return;
      if (isBrandIn(BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY)) getUserRewards();
    } else {
      showToast(t('bag.promoRemoved'), EToastTypes.SUCCESS, undefined, toastOptions);
    }
    takeOfferOut(dispatch, promoCode.id, { isPromoCode: true });
  }

  const links = (
    <>
      {!areItemsAdded && appliesHere ? <SelectItemsLink offer={promoCode} testID={t('bag.selectItems')} /> : null}
      <DealLink text={t('common.remove')} testID={t('common.remove')} onPress={() => void remove()} />
    </>
  );

  return (
    <>
      <BagSectionHeader title={t('bag.promoApplied')} />
      <BagDealCard links={links} style={styles.box}>
        <ParagraphStrong testID="appliedPromoCode">
          {t('bag.promocode')}: {promoCode.name}
        </ParagraphStrong>
      </BagDealCard>
      {isExpired ? <DealAlert messageText={t('bag.promoExpired')} testID="promoIsExpiredText" /> : null}
      {!isExpired && !isDealFulfilled && message ? (
        <DealAlert messageText={message} testID="promoInsufficientProducts" />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { ...greyBorder, minHeight: 102 },
});
