/*
 * Draws a black bar that counts down to the code's expiry and leads to the deal's details when
 * pressed. The time comes from `code` and the destination from `deal`, so the caller must pass a
 * code and the deal it belongs to.
 */
import type { InstoreRedemptionOffer, Offer } from '@corvane/core';
import { Icon, ParagraphStrong, Touchable } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logDealsViewDeal } from '../../../analytics/events/deals';
import { openDealDetails } from '../../../hooks/deals/openDealDetails';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { Countdown } from '../Countdown';

/** Shows how long a deal's code is still valid at the cashier. */
export function NotificationBanner({ code, deal }: { code: InstoreRedemptionOffer; deal: Offer }) {
  function viewDeal() {
    logDealsViewDeal(deal);
    openDealDetails(deal.id);
  }

  return (
    <Touchable role="button" testID="NotificationBanner" onPress={viewDeal} style={styles.banner}>
      <Icon name="clock" size={24} color="common.white" />
      <ParagraphStrong style={styles.text}>{t('deals.notificationBannerText')}</ParagraphStrong>
      <ParagraphStrong style={[styles.text, styles.digits]}>
        <Countdown end={code.expirationDateTime} />
      </ParagraphStrong>
      <Icon name="right-arrow" size={14} color="common.white" />
    </Touchable>
  );
}

/**
 * The countdown has a fixed width, because digits differ in width and the centered row would
 * otherwise shift sideways as the time changes.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    backgroundColor: palette.common.black,
  },
  text: { fontSize: 16, lineHeight: 24, color: palette.common.white, textAlign: 'center' },
  digits: { width: 50 },
});
