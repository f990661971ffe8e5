/*
 * Draws a modal with a title and a row for each payment option, with a divider above each row. The
 * options come ready from usePaymentOptions, each with its own press handler, so this code decides
 * how they look and not what they do. The brand picks the title and the row component once, when
 * the module loads. Both row kinds share OptionIcon, which prefers a picture of the card type to
 * the option's general icon.
 */
import {
  Divider,
  Icon,
  Image,
  LargeBlockTitle,
  Modal,
  PressableText,
  SmallBlockTitle,
  Text,
  Touchable,
} from '@corvane/ui-kit';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { useSavedCardsQuery } from '../../../../hooks/payments/walletCalls';
import { t } from '../../../../locales/t';
import { palette } from '../../../../theme/colors/palette';
import { CARD_TYPE_ICONS } from '../../../../theme/shared/savedCards';
import { font, underlined } from '../../../../theme/textStyle';
import { maskedNumberOfCard, nameOfCard } from '../../../../utils/payment/savedCards';
import { paymentStyles } from '../paymentStyles';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { CardNameText } from './CardNameText';
import { type PaymentOption, usePaymentOptions } from './usePaymentOptions';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const Title = isNobix ? SmallBlockTitle : LargeBlockTitle;
/**
 * Both row components are function declarations further down. They are hoisted, so they can be
 * used here before their definitions. Turning them into const arrow functions would make this line
 * throw when the module loads.
 */
const Row = isNobix ? LinkRow : ArrowRow;

/** Lets the customer choose how to pay. */
export function MoreOptionsModal(props: ScreenProps<'MORE_OPTIONS_MODAL'>) {
  const { navigation } = props;
  // A row's React key is the card's token, or the option's name when there is no card. Options
  // without a card therefore need different names, while two cards may share a name.
  const options = usePaymentOptions(props);
  useCloseWhenOrderChanges();
  useSavedCardsQuery({ onlyIfNone: true });

  return (
    <Modal
      onRequestClose={navigation.goBack}
      closeTestId={isNobix ? 'Choose Saved Cards - modalCloseButton' : 'modalCloseButton'}
    >
      <Title role="heading" numberOfLines={2} testID="Choose Saved Cards - Title" style={paymentStyles.title}>
        {t('checkout.moreOptionsModalTitle')}
      </Title>
      {options.map((option) => (
        <Fragment key={option.card?.token ?? option.name}>
          <Divider style={paymentStyles.divider} />
          <Row {...option} />
        </Fragment>
      ))}
    </Modal>
  );
}

function OptionIcon({ icon, card }: PaymentOption) {
  // The type is put in lower case before the lookup, so 'VISA' and 'Visa' find the same picture.
  // When no picture is found, the option's own icon is drawn.
  const picture = CARD_TYPE_ICONS[card?.cardType?.toLowerCase() ?? ''];
  return (
    <View style={[paymentStyles.cardIcon, styles.icon]}>
      {picture ? (
        <Image source={picture} resizeMode="contain" style={paymentStyles.cardIcon} />
      ) : (
        <Icon name={icon} size={isNobix ? 18 : 25} color="common.black" />
      )}
    </View>
  );
}

/**
 * The press handler sits on the text, and menuItem's flex: 1 stretches that text over the width
 * left beside the icon.
 */
function ArrowRow(option: PaymentOption) {
  return (
    <View style={styles.row}>
      <OptionIcon {...option} />
      <PressableText onPress={option.onPress} style={styles.menuItem}>
        {option.name}
      </PressableText>
    </View>
  );
}

/**
 * The whole row reacts to a press, including the icon. For a card, the visible text is built from
 * the card and not from the option's name, because CardNameText needs the name and the number
 * apart to shorten just the name. Screen readers still get the option's name.
 */
function LinkRow(option: PaymentOption) {
  const { name, card, onPress } = option;
  return (
    <Touchable accessibilityLabel={name} onPress={onPress} style={styles.row}>
      <OptionIcon {...option} />
      {card ? (
        <CardNameText
          cardName={nameOfCard(card)}
          preferredMaskedCardNumber={maskedNumberOfCard(card)}
          testIdPostfix="Payment Option"
          textStyle={styles.linkText}
          withUnderline
        />
      ) : (
        <Text style={[styles.linkText, underlined]}>{name}</Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 58 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  menuItem: { flex: 1, minHeight: 58 },
  linkText: { ...font('link'), fontSize: 16, color: palette.common.black },
});
