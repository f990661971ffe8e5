/*
 * Lets the customer pay with a saved gift card, in a modal or on a full page. Both wrappers pass
 * their route parameters to the same `UseGiftCard`, which shows one card in full, lists the others
 * as rows, and hands the first to the pay button. Pressing a row only records a pick; the order of
 * the cards is worked out again from the picks on each render. After a failed top-up, the
 * parameters bring back the card and its error.
 */
import type { SavedGiftCard } from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  AddNewPaymentItemButton,
  Divider,
  HeaderOne,
  Modal,
  ParagraphHint,
  ParagraphSmall,
  Subheader1,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../../components/screen/Screen';
import type { FailedGiftCardTopUp } from '../../../../config/navigation/params/payments';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { asWritten } from '../../../../theme/textStyle';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { CheckoutGiftCard, useIsReloadDisabled } from './CheckoutGiftCard';
import { GiftCardNumber } from './GiftCardNumber';
import { PayWithGiftCardButton } from './PayWithGiftCardButton';

/** Checkout opens this modal only if exactly one gift card is saved. */
export const UseGiftCardModal = ({ route }: ScreenProps<'USE_GIFT_CARD_MODAL'>) => (
  <Modal onRequestClose={useNavigation().goBack} closeTestId="modalCloseButton">
    <HeaderOne role="heading" textAlign="center" testID="Use Gift Card Title" style={styles.title}>
      {t('giftCard.useGiftCard')}
    </HeaderOne>
    <UseGiftCard {...route.params} />
  </Modal>
);

/** Despite the name, a full page and not a modal. Checkout opens it if several gift cards are saved. */
export const UseGiftCardFullModal = ({ route }: ScreenProps<'USE_GIFT_CARD_NOBIX'>) => (
  <Screen scroll={{ contentContainerStyle: styles.page, showsVerticalScrollIndicator: false }}>
    <UseGiftCard {...route.params} />
  </Screen>
);

/** The customer's latest pick comes first, because the first card pays the order. */
const withPicksFirst = (cards: readonly SavedGiftCard[], picks: readonly string[]) =>
  [...cards].sort((a, b) => picks.lastIndexOf(b.number) - picks.lastIndexOf(a.number));

/**
 * Without saved cards, `selected` is `undefined`: no card is shown, the button for a different
 * card remains, and the pay button stays disabled. The same happens to the pay button if the first
 * card has no known balance, because it then gets no `card`.
 */
function UseGiftCard({ reloadErrorTitle, selectedGiftCardObj }: FailedGiftCardTopUp) {
  const navigation = useNavigation();
  const cards = useAppSelector(select.user.sortedGiftCardsByBalance);
  useCloseWhenOrderChanges();
  const isReloadDisabled = useIsReloadDisabled();
  // The error belongs to this card only. If the customer picks another one, the message goes, and
  // it returns when they pick this card again.
  const failedNumber = selectedGiftCardObj?.cardNumber;
  // The card whose top-up failed counts as the first pick, so it is on top when the customer comes
  // back. The initial value is read only on the first render.
  const [picks, setPicks] = useState(failedNumber ? [failedNumber] : []);

  // With picks A, B, A, the last positions are A 2, B 1 and -1 for an unpicked card C, which gives
  // A, B, C. Unpicked cards tie, and the stable sort leaves them in the order of
  // `sortedGiftCardsByBalance`.
  const [selected, ...others] = withPicksFirst(cards, picks);

  return (
    <>
      {selected ? (
        <CheckoutGiftCard
          isSaved
          name={selected.nickname}
          cardNumber={selected.number}
          cardBalance={selected.balance?.value}
          reloadErrorTitle={selected.number === failedNumber ? reloadErrorTitle : undefined}
        />
      ) : null}
      {others.map((card, index) => (
        <Fragment key={card.number}>
          <Divider color="grey.4" />
          <GiftCardListItem
            card={card}
            testID={`giftCard - ${index}`}
            onPress={() => setPicks([...picks, card.number])}
          />
        </Fragment>
      ))}
      {others.length > 0 ? <Divider color="grey.4" style={styles.lastDivider} /> : null}
      <View testID="tryDifferentGiftCardContainer" style={styles.tryDifferent}>
        <AddNewPaymentItemButton
          buttonTitle={t('checkout.payWithGiftCardModal.tryDifferentGiftCard')}
          buttonAccessibilityLabel="tryDifferentGiftCardButton"
          buttonTextStyle={asWritten}
          onPress={() => navigation.navigate('ADD_GIFT_CARD_NOBIX')}
        />
      </View>
      {isReloadDisabled ? (
        <ParagraphSmall color="grey.6" textAlign="center" testID="giftCardNote" style={styles.note}>
          {t('checkout.payWithGiftCardModal.giftCardNotePrefix')}
          {t('checkout.payWithGiftCardModal.giftCardNote')}
        </ParagraphSmall>
      ) : null}
      <PayWithGiftCardButton
        card={selected?.balance && { maskedCardNumber: selected.number, balanceValue: selected.balance.value }}
      />
    </>
  );
}

function GiftCardListItem({ card, ...pressable }: { card: SavedGiftCard; testID: string; onPress: () => void }) {
  // Without a balance the row shows neither an amount nor a warning, because unknown doesn't mean
  // too low.
  const balance = card.balance?.value;
  // Compares inside the selector, so a new total renders the row again only if the answer changes.
  const isShort = useAppSelector((state) => balance !== undefined && balance < select.tally.totalAmount(state));

  return (
    <Touchable {...pressable} style={styles.row}>
      <GiftCardNumber cardNumber={card.number} testID="giftCardTopRow" />
      <View testID="giftCardBottomRow" style={styles.balance}>
        {balance === undefined ? null : <Subheader1 testID="giftCardBalance">{inDollars(balance)}</Subheader1>}
        {isShort ? (
          <ParagraphHint color="primary.main" testID="giftCardBalanceWarning">
            {t('checkout.payWithGiftCardModal.giftCardInsufficientBalance')}
          </ParagraphHint>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 20 },
  page: { padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 68 },
  balance: { alignItems: 'flex-end' },
  lastDivider: { marginBottom: 20 },
  tryDifferent: { flexGrow: 1, marginBottom: 20 },
  note: { marginBottom: 16 },
});
