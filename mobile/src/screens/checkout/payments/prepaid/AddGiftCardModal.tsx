/*
 * Lets the customer add a gift card to the order and pay with it, all inside one modal. The form
 * starts a balance lookup; once the payment state holds a gift card, the modal shows that card and
 * its pay button instead. A refused lookup leads either back to the form or to an error view,
 * depending on the message. Leaving through `close` removes the card again, so an unfinished
 * attempt leaves nothing on the order.
 */
import { textAt } from '@corvane/core';
import { HeaderOne, Modal, Paragraph, PrimaryButton, Subheader1 } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t, tUnchecked } from '../../../../locales/t';
import { queryApi, slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { AddGiftCardModalForm } from './AddGiftCardModalForm';
import { CheckoutGiftCard } from './CheckoutGiftCard';
import { PayWithGiftCardButton } from './PayWithGiftCardButton';

const { usePostRetrieveGiftCardPrepaidBalanceMutation } = queryApi.hooks;

/** After these errors, the form keeps the typed number and PIN, so that the customer can correct them. */
const CORRECTABLE = ['giftCard.checkNumberAndPin', 'checkout.payWithGiftCardModal.giftCardAddError'];

export function AddGiftCardModal({ route, navigation }: ScreenProps<'ADD_GIFT_CARD_NOBIX'>) {
  const dispatch = useAppDispatch();
  // The gift card added last, or undefined while the order has none, which is what keeps the form
  // on screen.
  const card = useAppSelector((state) => select.payment.giftCards(state).at(-1));
  const [lookUp, { isLoading, data, error, reset }] = usePostRetrieveGiftCardPrepaidBalanceMutation();
  // A lookup can be refused in two ways: the request fails, or it succeeds with a message in
  // `meta`. A failed request without a readable message falls back to the general error key.
  const refusal = error
    ? (textAt(error, 'data', 'message') ?? 'checkout.payWithGiftCardModal.giftCardAddError')
    : data?.meta?.message;

  useCloseWhenOrderChanges();

  // Abort the lookup when the modal closes, or a late response would still add the gift card to the order.
  const lookup = useRef<{ abort: () => void }>(undefined);
  // `addListener` returns its own unsubscribe function, which the effect passes on as its cleanup.
  // Before the first lookup the ref is empty, hence the `?.`.
  useEffect(() => navigation.addListener('beforeRemove', () => lookup.current?.abort()), [navigation]);

  // Keeps the handle of the newest lookup, because that is the one to abort on closing.
  function startLookup(entry: Parameters<typeof lookUp>[0]) {
    lookup.current = lookUp(entry);
  }

  // Both steps are needed: removing the card brings back the form, and `reset` clears `data` and
  // `error`, without which the old refusal would still be shown.
  function tryDifferentCard() {
    dispatch(slices.payment.actions.removeGiftCard(card?.maskedCardNumber ?? ''));
    reset();
  }

  function close() {
    navigation.goBack();
    tryDifferentCard();
  }

  // The order of the checks matters. A refusal that can't be corrected wins even if a card is
  // present. A correctable one, such as `giftCard.checkNumberAndPin`, falls through to the form,
  // which shows it as `problem` beside the typed values.
  function renderContent() {
    if (refusal && !CORRECTABLE.includes(refusal))
      return <AddGiftCardModalErrorForm message={refusal} balance={data?.meta?.payload} goBack={tryDifferentCard} />;
    if (!card)
      return <AddGiftCardModalForm isLookingUp={isLoading} problem={refusal} onLookUp={startLookup} goBack={close} />;
    return (
      <>
        <CheckoutGiftCard
          name={t('checkout.payWithGiftCardModal.giftCardLabel')}
          cardNumber={card.maskedCardNumber}
          cardBalance={card.balanceValue}
          reloadErrorTitle={route.params?.reloadErrorTitle}
        />
        <PayWithGiftCardButton card={card} />
      </>
    );
  }

  return (
    <Modal onRequestClose={close} closeTestId="modalCloseButton">
      {isLoading ? null : (
        <HeaderOne role="heading" textAlign="center" testID="Add Gift Card Title" style={styles.title}>
          {t('giftCard.addGiftCard')}
        </HeaderOne>
      )}
      {renderContent()}
    </Modal>
  );
}

type ErrorFormProps = { message: string; balance?: string; goBack: () => void };

/**
 * The balance line appears only if the response brought a balance. The message is a key known only
 * at run time, so it goes through `tUnchecked` instead of `t`.
 */
const AddGiftCardModalErrorForm = ({ message, balance, goBack }: ErrorFormProps) => (
  <View style={styles.errorForm}>
    {balance ? (
      <Subheader1 color="secondary.dark" textAlign="center" testID="modalBalanceReminder">
        {t('checkout.payWithGiftCardModal.giftCardBalance', { balance })}
      </Subheader1>
    ) : null}
    <Paragraph role="alert" color="error.main" textAlign="center" testID="modalWarningNote">
      {tUnchecked(message)}
    </Paragraph>
    <PrimaryButton
      text={t('checkout.payWithGiftCardModal.tryDifferentGiftCard')}
      testID="Try a Different Gift Card"
      onPress={goBack}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 20 },
  errorForm: { gap: 20 },
});
