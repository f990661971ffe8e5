/*
 * Draws the pressable row that names the credit card for a top-up, with the picture of its card
 * type. It holds no choice of its own: the parent passes the card and opens the selection in
 * `onPress`. Without a card, a plain icon and a prompt to select one appear instead.
 */
import type { PaymentCard } from '@corvane/core';
import { Icon, Image, Paragraph, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { AmexIcon, DiscoverIcon, MastercardIcon, VisaIcon } from '../../../../assets/images/payment/pictures';
import { t } from '../../../../locales/t';
import { palette } from '../../../../theme/colors/palette';
import { font, upper } from '../../../../theme/textStyle';
import { maskedNumberOfCard, nameOfCard } from '../../../../utils/payment/savedCards';
import { CardNameText } from '../paySection/CardNameText';

/**
 * Expects capitals, because the comparisons are case-sensitive; the caller converts "Visa" to
 * "VISA" first.
 */
function getCardType(cardType: string) {
  if (cardType.includes('VISA')) return VisaIcon;
  if (/AMERICANEXPRESS|AMEX/.test(cardType)) return AmexIcon;
  // Mastercard is the fallback, so a card without a type, which arrives here as an empty string,
  // gets this picture as well.
  return cardType.includes('DISCOVER') ? DiscoverIcon : MastercardIcon;
}

/** Shows the credit card that tops up the gift card. */
export const ReloadCardDropdown = ({ card, onPress }: { card?: PaymentCard; onPress: () => void }) => (
  <Touchable testID="reloadCardDropdown" onPress={onPress} style={styles.row}>
    {card ? (
      <Image source={getCardType(card.cardType?.toUpperCase() ?? '')} resizeMode="contain" style={styles.picture} />
    ) : (
      <Icon name="credit-card" size={22} />
    )}
    <View style={styles.name}>
      {card ? (
        <CardNameText
          cardName={nameOfCard(card)}
          preferredMaskedCardNumber={maskedNumberOfCard(card)}
          textStyle={styles.cardText}
        />
      ) : (
        <Paragraph numberOfLines={1}>{t('checkout.reloadGiftCard.selectPaymentMethod')}</Paragraph>
      )}
    </View>
    <Icon name="expand_more" size={11} color="secondary.dark" />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.grey[5],
    borderRadius: 6,
  },
  picture: { width: 44, height: 44 },
  name: { flex: 1 },
  cardText: { ...font('paragraph'), ...upper, fontSize: 16, color: palette.common.black },
});
