/*
 * Lets the customer top up a gift card by the amount that the order lacks, or more, and places the
 * order in the same step. The shortfall feeds `useReloadAmount`, which supplies the options, the
 * limits and the chosen amount. Paying by credit card or by phone wallet differs only in how the
 * payment is built; both end in `reloadAndOrder`. An amount outside the limits disables both ways
 * and explains why, and an overlay covers the screen while the order is under way.
 */
import { roundPriceToString, roundToCents } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { os } from '@corvane/platform';
import {
  Divider,
  Label,
  LoadingOverlay,
  ParagraphSmall,
  ParagraphSmallStrong,
  ParagraphStrong,
  PrimaryButton,
  Subheader1,
  TipsNew,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../../components/screen/Screen';
import type { ChosenCard } from '../../../../config/navigation/params/payments';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { PhoneWalletButton } from '../order/PhoneWalletButton';
import { useCheckScheduledTime } from '../order/pressGuards';
import { usePlaceOrder } from '../order/usePlaceOrder';
import { usePreventLeavingWhilePaying } from '../order/usePreventLeavingWhilePaying';
import { savedCardForPayment } from '../paySection/payButtonRules';
import { GiftCardNumber } from '../prepaid/GiftCardNumber';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { createCardReloadPayment, createWalletReloadPayment } from './createReloadRequest';
import { ReloadCardDropdown } from './ReloadCardDropdown';
import { useReloadAmount } from './useReloadAmount';
import { useReloadAndOrder } from './useReloadAndOrder';

/** Tops up a gift card whose balance is too low for the order, and pays with this card. */
export function ReloadGiftCard({ route, navigation }: ScreenProps<'RELOAD_GIFT_CARD'>) {
  const { giftCardObj } = route.params;
  // Rounded, because subtracting dollars leaves binary remainders: 25.1 - 20 gives
  // 5.100000000000001. The total is read live, so the shortfall follows a price change while the
  // screen is open, but the balance stays as it was when the screen was opened.
  const shortfall = roundToCents(useAppSelector(select.tally.totalAmount) - giftCardObj.cardBalance);
  const reload = useReloadAmount(shortfall);
  const { selectedReloadAmount, amount, minimum, maximum, canCover, isTooLow, isTooHigh } = reload;
  const savedCard = useAppSelector(savedCardForPayment);
  const [chosenCard, setChosenCard] = useState<ChosenCard>();
  // The overlay is rendered beside `Screen` and not in it, so it doesn't scroll with the content.
  const showsPleaseWait = useAppSelector(select.order.showsPleaseWait);
  const checkTime = useCheckScheduledTime();
  const placeOrder = usePlaceOrder();
  const reloadAndOrder = useReloadAndOrder(giftCardObj);
  usePreventLeavingWhilePaying();
  useCloseWhenOrderChanges();

  // A card chosen here wins over the saved one. Until then the saved card is read from the store
  // on each render, so it isn't copied into the state.
  const card = chosenCard ?? savedCard;
  const isDisabled = isTooLow || isTooHigh;

  // The setter travels with the navigation, so the modal can hand the chosen card straight back to
  // this screen.
  const chooseCard = () =>
    navigation.navigate('MORE_OPTIONS_MODAL', { route: route.name, onSelectPaymentCard: setChosenCard });

  // Called only if the amount is too low or too high. `canCover` comes first: if even the largest
  // top-up can't pay the order, advice to pick another amount would not help.
  function amountProblem() {
    if (!canCover) return t('checkout.reloadGiftCard.tooLittleForOrder', { max: maximum });
    return isTooHigh
      ? t('checkout.reloadGiftCard.invalidReloadAmount', { max: maximum })
      : t('checkout.reloadGiftCard.reloadGiftCardBalanceIsTooLow', { amount: roundPriceToString(minimum) });
  }

  // Checks for a card first, so the time check doesn't run for a press that can't pay. The
  // timestamp from `placeOrder` goes on to `reloadAndOrder`. The wallet path uses the
  // `totalAmount` that its button reports, while this one uses `amount`.
  function payByCard() {
    if (card && checkTime())
      void placeOrder((timestamp) => reloadAndOrder(createCardReloadPayment(card, amount), timestamp));
  }

  // The limits are hidden if no top-up can cover the order, and the maximum is left out if there
  // is none. A minimum of "5.00" is shown as "5", but "5.25" stays as it is.
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        <Subheader1>{t('checkout.reloadGiftCard.currentAmount')}</Subheader1>
        <View style={styles.row}>
          <GiftCardNumber cardNumber={giftCardObj.cardNumber} numberTestID="testId - Card Number" />
          <Subheader1 color="error.main" testID="testId - Balance">
            {inDollars(giftCardObj.cardBalance)}
          </Subheader1>
        </View>

        <View style={[styles.row, styles.section]}>
          <Subheader1>{t('checkout.reloadGiftCard.reloadAmount')}</Subheader1>
          {canCover ? (
            <ParagraphSmall>
              {t(maximum === undefined ? 'giftCard.min' : 'giftCard.minMax', {
                min: roundPriceToString(minimum).replace('.00', ''),
                max: maximum,
              })}
            </ParagraphSmall>
          ) : null}
        </View>
        <View testID="reloadAmountOptions">
          <TipsNew
            label={t('checkout.reloadGiftCard.reloadAmount')}
            tips={reload.options}
            selectedTip={selectedReloadAmount}
            onSetTip={reload.onSetReloadAmountHandler}
            defaultCustomTipAmount={roundPriceToString(minimum)}
          />
        </View>
        {isTooLow || isTooHigh ? (
          <ParagraphSmall role="alert" color="error.main">
            {amountProblem()}
          </ParagraphSmall>
        ) : null}

        <View style={[styles.row, styles.section]}>
          <Divider style={styles.line} />
          <ParagraphStrong>{t('checkout.reloadGiftCard.reloadWith')}</ParagraphStrong>
          <Divider style={styles.line} />
        </View>
        <PhoneWalletButton
          amount={amount}
          isDisabled={isDisabled}
          check={checkTime}
          pay={({ payment, totalAmount, timestamp }, onToppedUp) =>
            reloadAndOrder(createWalletReloadPayment(payment, totalAmount), timestamp, onToppedUp)
          }
        />
        <View style={styles.section}>
          <Label label={t('checkout.reloadGiftCard.paymentMethod')} isRequired testID="paymentMethodLabel" />
          <ReloadCardDropdown card={card} onPress={chooseCard} />
        </View>

        <ParagraphSmall style={styles.note}>
          <ParagraphSmallStrong>{t('checkout.payWithGiftCardModal.giftCardNotePrefix')}</ParagraphSmallStrong>
          {t(
            os === 'ios' ? 'checkout.reloadGiftCard.reloadWithApplePay' : 'checkout.reloadGiftCard.reloadWithGooglePay',
          )}
        </ParagraphSmall>
        <PrimaryButton
          text={t('checkout.reloadGiftCard.placeOrderButton')}
          testID="placeOrderButton"
          isDisabled={isDisabled || !card}
          // Ignores a press right after the card has changed, because it was meant for the other card.
          meaning={card?.token}
          onPress={payByCard}
        />
      </Screen>
      <LoadingOverlay
        isActive={showsPleaseWait}
        title={t('common.pleaseWait')}
        subtitle={t('checkout.reloadGiftCard.reloadAndPlaceOrder')}
      />
    </>
  );
}

/**
 * The automatic margin of `note` takes up any spare height and so moves the note and the button
 * below it to the end. If there is none, `paddingTop` still adds space above the note.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  section: { marginTop: 12 },
  line: { flex: 1 },
  note: { marginTop: 'auto', paddingTop: 12 },
});
