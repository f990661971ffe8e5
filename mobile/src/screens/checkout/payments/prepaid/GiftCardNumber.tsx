/*
 * Draws a row with a gift card picture and the card's number, which is masked here, so callers
 * pass it as they hold it; the two test IDs tell the row and the number apart where several cards
 * are listed.
 */
import { getMaskedLongNameForCard } from '@corvane/format';
import { Image, ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { GiftCardViewPng } from '../../../../assets/images/payment/pictures';

type Props = { cardNumber: string; testID?: string; numberTestID?: string };

export const GiftCardNumber = ({ cardNumber, testID, numberTestID = 'giftCardNumber' }: Props) => (
  <View testID={testID} style={styles.row}>
    <Image source={GiftCardViewPng} testID="giftCardImage" style={styles.picture} />
    <ParagraphSmall testID={numberTestID}>{getMaskedLongNameForCard(cardNumber)}</ParagraphSmall>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 44, height: 28 },
});
