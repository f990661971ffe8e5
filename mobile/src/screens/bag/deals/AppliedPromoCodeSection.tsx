import type { Offer } from '@corvane/core';
import { ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { useTakePromoCodeOut } from '../../../hooks/bag/useTakePromoCodeOut';
import { useAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { hasOfferEnded, isOutsideOfferHours } from '../../../utils/offers/usableOffers';
import { BagSectionHeader } from '../BagSectionHeader';
import { greyBorder } from '../lines/lineLook';
import { BagDealCard, DealAlert, DealLink, SelectItemsLink } from './BagDealCard';
import { useBagDeals } from './useBagDeals';

export function AppliedPromoCodeSection({ promoCode }: { promoCode: Offer }) {
  const takePromoCodeOut = useTakePromoCodeOut();
  const { isDealFulfilled, message, areItemsAdded } = useBagDeals(promoCode);
  const appliesHere = useAppSelector(select.bag.isDealLocationApplicable);
  const store = useAppSelector(select.user.store);
  const isExpired = useAsTimePasses(
    () => hasOfferEnded(promoCode, store?.storeTimezone) || isOutsideOfferHours(promoCode, store),
  );

  const links = (
    <>
      {!areItemsAdded && appliesHere ? <SelectItemsLink offer={promoCode} testID={t('bag.selectItems')} /> : null}
      <DealLink
        text={t('common.remove')}
        testID={t('common.remove')}
        onPress={() => void takePromoCodeOut(promoCode)}
      />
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
