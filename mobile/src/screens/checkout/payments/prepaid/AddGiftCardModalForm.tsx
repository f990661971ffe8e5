/*
 * Takes a gift card's number and PIN and sends them one of two ways. Members with a loaded wallet
 * and room in it save the card there, and the modal closes after success. In all other cases the
 * values go to `onLookUp`, and the parent reports the outcome through `isLookingUp` and `problem`.
 * While either request runs, an overlay replaces the form.
 */
import { AccountType } from '@corvane/core';
import { ButtonGroup, ParagraphSmall } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddGiftCardForm, type GiftCardFormValues } from '../../../../components/payments/AddGiftCardForm';
import { MAX_AMOUNT_OF_GIFT_CARDS } from '../../../../config/payment/walletLimits';
import { useLoadState } from '../../../../hooks/app/useLoadState';
import { useSaveCard } from '../../../../hooks/payments/walletCalls';
import { t, tUnchecked } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { GiftCardLoadingOverlay } from './GiftCardLoadingOverlay';

type Props = {
  isLookingUp: boolean;
  /** The error message's translation key if `onLookUp` has failed. */
  problem?: string;
  /** Adds the gift card to the order, without saving it in the wallet. */
  onLookUp: (card: { number: string; pin: string }) => unknown;
  goBack: () => void;
};

/** If the card can't be saved in the wallet, for example for guests, adds the card to the order instead. */
export function AddGiftCardModalForm({ isLookingUp, problem, onLookUp, goBack }: Props) {
  // Used after a successful save. Cancelling goes through the `goBack` prop instead, because the
  // parent also has to clear its lookup and the card.
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Counts the gift cards in the wallet, not those on the order. The wallet is full as soon as the
  // count equals the limit.
  const isAtLimit = useAppSelector((state) => select.user.giftCards(state).length >= MAX_AMOUNT_OF_GIFT_CARDS);
  const { addCardFiServ, isSaving } = useSaveCard();
  const isBusy = isLookingUp || isSaving;
  // Don't save the card before the wallet has loaded, because checkout couldn't find the card.
  const [isWalletKnown] = useState(useLoadState('getUserPaymentCards') === 'loaded');
  // `isWalletKnown` keeps its value from the first render, because `useState` ignores later
  // arguments. If the wallet finishes loading while the form is open, the button's label and the
  // path taken by `submit` therefore stay the same.
  const canSaveCard = isLoggedIn && isWalletKnown && !isAtLimit;
  // Only for members: "save" if the card goes into the wallet, "add" if it goes onto the order.
  // Guests get the "pay" label below.
  const memberText = canSaveCard ? 'editCard.save' : 'giftCard.add';

  // The two paths exclude each other: a saved card isn't looked up here, and a looked-up card
  // isn't saved.
  async function submit({ cardNumber: number, pin }: GiftCardFormValues) {
    if (!canSaveCard) return onLookUp({ number, pin });
    const account = { accountType: AccountType.GIFT_CARD, giftCard: { number, pin } };
    const outcome = await addCardFiServ({ payload: { account }, meta: {} });
    // If saving fails, the modal stays open and the form reappears with its values, so the
    // customer can try again.
    if (outcome?.isSaved) navigation.goBack();
  }

  // The note about the wallet limit needs a member and a loaded wallet, since the count means
  // nothing before that. `problem` is shown to guests as well.
  return (
    <>
      {isBusy ? <GiftCardLoadingOverlay /> : null}
      {/* Keep the form mounted, so that the typed number and PIN aren't lost. */}
      <View style={isBusy && styles.hidden}>
        {isLoggedIn && isWalletKnown ? (
          <ParagraphSmall color="grey.6" textAlign="center" testID="giftCardNote" style={styles.note}>
            {t(
              isAtLimit
                ? 'checkout.payWithGiftCardModal.giftCardsLimitNoteForReload'
                : 'checkout.payWithGiftCardModal.giftCardsLessThanLimitNoteForReload',
            )}
          </ParagraphSmall>
        ) : null}
        {problem ? (
          <ParagraphSmall
            role="alert"
            color="error.main"
            textAlign="center"
            testID="modalWarningNote"
            style={styles.note}
          >
            {tUnchecked(problem)}
          </ParagraphSmall>
        ) : null}
        <AddGiftCardForm skipGiftCardNameInput onSubmit={submit}>
          {({ handleSubmit, isValid }) => (
            <ButtonGroup
              secondaryText={t('giftCard.cancel')}
              testIdSecondary="Add Gift Card - Cancel"
              onSecondaryClick={goBack}
              primaryText={t(isLoggedIn ? memberText : 'giftCard.pay')}
              testIdPrimary={isValid ? 'Add Gift Card - Add' : 'Add Gift Card - Add - Disabled'}
              isPrimaryDisabled={!isValid}
              onPrimaryClick={handleSubmit}
            />
          )}
        </AddGiftCardForm>
      </View>
    </>
  );
}

/**
 * `display: 'none'` also takes the form out of the layout, so it leaves no gap below the overlay.
 */
const styles = StyleSheet.create({
  hidden: { display: 'none' },
  note: { marginBottom: 20 },
});
