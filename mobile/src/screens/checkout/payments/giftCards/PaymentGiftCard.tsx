/*
 * Draws one charged gift card in the checkout: the deducted amount beside the title, then the
 * remaining balance and the masked number. It keeps no state and calculates nothing, so both
 * amounts must already agree in `card`.
 */
import { type ChargedGiftCard, roundPriceToString } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { ParagraphSmall, Subheader1 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../locales/t';
import { palette } from '../../../../theme/colors/palette';

export function PaymentGiftCard({ card, testId }: { card: ChargedGiftCard; testId: string }) {
  // The translated balance sentence needs the price as text, so it is made here. The deducted
  // amount goes through `inDollars` instead and gets its minus sign from the template in the row
  // below.
  const monetaryString = roundPriceToString(card.remainingGCValue);

  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Subheader1 testID={`${testId} - Card Name`}>{t('checkout.payWithGiftCardModal.giftCard')}</Subheader1>
        <Subheader1 testID={`${testId} - Deducted Amount`}>{`- ${inDollars(card.subtractedGCValue)}`}</Subheader1>
      </View>
      <ParagraphSmall color="error.main" textAlign="right" testID={`${testId} - Balance`}>
        {t('checkout.payWithGiftCardModal.remainingGiftCardBalance', { monetaryString })}
      </ParagraphSmall>
      <ParagraphSmall testID={`${testId} - Card Number`}>{card.maskedCardNumber}</ParagraphSmall>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 4, padding: 20, marginBottom: 14, borderWidth: 1, borderColor: palette.grey[4], borderRadius: 6 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
