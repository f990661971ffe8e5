/*
 * Shows one gift card in checkout and, if its balance is below the order total, what the customer
 * can do about it. The shortfall goes to `getReloadLimits`, and `canCover` then picks one of two
 * outcomes. Either a hint with the smallest top-up appears, with a button that opens
 * `RELOAD_GIFT_CARD`, or a message says that the card can't pay this order. The configuration can
 * switch top-ups off, which forces the second outcome.
 */
import { roundPriceToString } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { ParagraphHint, SecondaryButton, Subheader1 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { UnknownBalance } from '../../../../components/payments/UnknownBalance';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { openInCheckout } from '../order/checkoutNavigation';
import { getReloadLimits } from '../reload/useReloadAmount';
import { GiftCardNumber } from './GiftCardNumber';

type Props = {
  cardNumber: string;
  /** In dollars. If the balance couldn't be loaded, it is `undefined`, and the customer can't top up the card. */
  cardBalance?: number;
  name?: string;
  isSaved?: boolean;
  reloadErrorTitle?: string;
};

/** To "reload" a gift card means to top it up. */
export const useIsReloadDisabled = () =>
  useAppSelector((state) => !!select.applicationConfig.configSelector(state).disableReloadGiftCard);

export function CheckoutGiftCard({ cardNumber, cardBalance, name, isSaved, reloadErrorTitle }: Props) {
  const dispatch = useAppDispatch();
  const total = useAppSelector(select.tally.totalAmount);
  const isReloadDisabled = useIsReloadDisabled();
  // An unknown balance counts as 0 here only to give the call a number. The limits then go unused,
  // because `isShort` is false.
  const { minimum, maximum, canCover } = getReloadLimits(
    total - (cardBalance ?? 0),
    useAppSelector(select.applicationConfig.configSelector),
  );
  // An unknown balance is not "short", and a balance equal to the total is enough. With a total of
  // 25, a card with 20 is short, and the limits are worked out from 5.
  const isShort = cardBalance !== undefined && cardBalance < total;
  const offersReload = isShort && !isReloadDisabled && canCover;

  // Takes the balance as an argument, because the check for `undefined` in `isShort` doesn't
  // narrow `cardBalance` inside this function declaration.
  function openReload(balance: number) {
    // Remove the order's gift cards, so that a saved card pays alone. Keep a typed card, because its PIN is needed.
    if (isSaved) dispatch(slices.payment.actions.clearGiftCardState());
    openInCheckout('RELOAD_GIFT_CARD', { giftCardObj: { cardNumber, cardBalance: balance } });
  }

  return (
    <View style={styles.panel}>
      <View style={styles.topRow}>
        <Subheader1 numberOfLines={1} testID="giftCardName" style={styles.name}>
          {name}
        </Subheader1>
        {cardBalance === undefined ? null : <Subheader1 testID="giftCardBalance">{inDollars(cardBalance)}</Subheader1>}
      </View>
      <GiftCardNumber cardNumber={cardNumber} />
      {cardBalance === undefined ? <UnknownBalance /> : null}
      {offersReload ? (
        <ParagraphHint color="primary.main" testID="giftCardBalanceWarning">
          {`${t('checkout.payWithGiftCardModal.reloadGiftCardBalanceIsTooLow')}${roundPriceToString(minimum)}`}
        </ParagraphHint>
      ) : null}
      {reloadErrorTitle && !isReloadDisabled ? (
        <ParagraphHint role="alert" color="primary.main" testID="giftCardReloadError">
          {reloadErrorTitle}
        </ParagraphHint>
      ) : null}
      {offersReload ? (
        <SecondaryButton
          text={t('checkout.payWithGiftCardModal.reloadGiftCard')}
          onPress={() => openReload(cardBalance)}
        />
      ) : null}
      {isShort && !offersReload ? (
        <ParagraphHint color="primary.main" textAlign="right" testID="giftCardBalanceWarning">
          {isReloadDisabled
            ? t('checkout.payWithGiftCardModal.giftCardInsufficientBalanceForOrder')
            : t('checkout.reloadGiftCard.tooLittleForOrder', { max: maximum })}
        </ParagraphHint>
      ) : null}
    </View>
  );
}

/**
 * A long name shrinks to one cut-off line, so that the balance beside it keeps its room.
 */
const styles = StyleSheet.create({
  panel: { gap: 12, padding: 20, marginBottom: 20, borderWidth: 1, borderColor: palette.grey[4], borderRadius: 6 },
  topRow: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1 },
});
