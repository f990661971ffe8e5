/*
 * Shows the promo code applied to the bag as a card with its links, and under it at most one
 * alert. `useBagDeals` judges the code, and its answers decide which link and which alert appear.
 */
import type { Offer } from '@corvane/core';
import { ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { useTakePromoCodeOut } from '../../../hooks/bag/useTakePromoCodeOut';
import { t } from '../../../locales/t';
import { BagSectionHeader } from '../BagSectionHeader';
import { greyBorder } from '../lines/lineLook';
import { BagDealCard, DealAlert, DealLink, SelectItemsLink } from './BagDealCard';
import { useBagDeals } from './useBagDeals';

export function AppliedPromoCodeSection({ promoCode }: { promoCode: Offer }) {
  const takePromoCodeOut = useTakePromoCodeOut();
  const { appliesHere, isExpired, isDealFulfilled, message, areItemsAdded } = useBagDeals(promoCode);

  // Items can be selected while they are still missing and the code applies here. The link to
  // remove the code doesn't depend on either, so the customer can take out a code that is of no
  // use.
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

  // Expiry comes first: an expired code shows no hint about missing products, even if there is a
  // message.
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
