/*
 * Takes a card payment through a form hosted by the payment gateway. The brand decides between two
 * flows: one pays with a new or a saved card, the other takes new cards only and can also hand the
 * card back to the caller. In both, a session is opened first, the form is shown once its URL is
 * in the store, and the form's messages arrive in `onMessage`. That handler records each message,
 * then passes keys or a token to `useCardPayment` and leaves the screen, or leaves after a network
 * failure.
 */
import type { PaymentCard } from '@corvane/core';
import { Modal } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logAddPaymentInfo } from '../../../../analytics/events/checkout';
import { CardholderNameFields, useCardholderName } from '../../../../components/payments/CardholderNameFields';
import { HostedFormBox } from '../../../../components/payments/hostedForm/HostedFormBox';
import { HostedFormErrorPage } from '../../../../components/payments/hostedForm/HostedFormErrorPage';
import { HostedFormLoader } from '../../../../components/payments/hostedForm/HostedFormLoader';
import { leaveAfterNetworkFailure } from '../../../../components/payments/hostedForm/leaveAfterNetworkFailure';
import type { FormMessage } from '../../../../components/payments/hostedForm/readFormMessage';
import { Screen } from '../../../../components/screen/Screen';
import { isBrandIn } from '../../../../config/brand';
import { FISERV_IFRAME_ENABLED } from '../../../../config/features/payment';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { brandedDefaultCardPayment, defaultCardOnFilePayment } from '../../../../config/payment/cardForms';
import { useHostedFormSession, useHostedFormState } from '../../../../hooks/payments/hostedForm';
import { t } from '../../../../locales/t';
import { queryApi, slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { findCardToPay } from '../../../../utils/payment/savedCards';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';
import { PolicyAgreement } from './PolicyAgreement';
import { SavedCardSelector } from './SavedCardSelector';
import { useCardPayment } from './useCardPayment';
import { useNamePrefill } from './useNamePrefill';

type Props = ScreenProps<'PAYMENT_MODAL'>;

const { fiServPaymentInitialization, FPPaymentInitialization } = queryApi.endpoints;

/**
 * These heights are starting values, used until the form reports its own. `CARD_SELECTOR_HEIGHT`
 * is for a saved card, whose form is much shorter.
 */
const FREEDOMPAY_IFRAME_HEIGHT = 462;
const FISERV_IFRAME_HEIGHT = 597;
const CARD_SELECTOR_HEIGHT = 168;

/**
 * A form may have reported only some of its fields so far, so valid fields alone don't prove that
 * a new card is complete.
 */
const MIN_FIELDS_OF_NEW_CARD = { withNames: 5, withoutNames: 3 };

/**
 * Each flow is a component of its own because each calls different hooks, and hooks can't be
 * called conditionally within one component.
 */
export function PaymentDetails(props: Props) {
  useCloseWhenOrderChanges();
  return isBrandIn(FISERV_IFRAME_ENABLED) ? <FiservPayment {...props} /> : <FreedomPayPayment {...props} />;
}

/** Returns `false` if the card form has an invalid field. Also tells analytics when a new card is complete. */
function usePayButtonState(reportedFields: boolean[], isNameValid?: boolean): boolean {
  // The progress data may still be missing when the card is complete. The effect below depends on
  // both, so it logs once the data arrives.
  const progress = useAppSelector(select.analytics.checkoutProgressData);
  // `every` is true for an empty list, so a form that has reported nothing yet counts as valid.
  // Only an explicit `false` for the name blocks; `undefined` means that the app asks for no name.
  const isAllValid = isNameValid !== false && reportedFields.every(Boolean);
  // If the app itself asks for the cardholder's name, the gateway's form has no fields for the name.
  const asksForNames = isNameValid !== undefined;
  // If the app asks for the names, two valid fields give `true` but not a complete card, and the
  // third completes it. For a saved card `isNameValid` is `undefined`, so five fields are needed,
  // and a form that asks only for the security code never gets there.
  const needed = asksForNames ? MIN_FIELDS_OF_NEW_CARD.withoutNames : MIN_FIELDS_OF_NEW_CARD.withNames;
  const isNewCardComplete = isAllValid && reportedFields.length >= needed;

  // A field that turns invalid and then valid again flips the flag twice, so the event is logged
  // again.
  useEffect(() => {
    if (isNewCardComplete && progress) logAddPaymentInfo(progress);
  }, [isNewCardComplete, progress]);

  return isAllValid;
}

function FreedomPayPayment({ route, navigation }: Props) {
  const { newCardPayment, selectedCardToPay } = route.params ?? {};
  const dispatch = useAppDispatch();
  const cards = useAppSelector(select.user.creditCards);
  const url = useAppSelector(select.payment.iframeURL);
  const [chosenToken, setChosenToken] = useState(selectedCardToPay);
  // `newCardPayment` overrides any chosen token. From here on, `undefined` means the form for a
  // new card, also when `findCardToPay` finds nothing.
  const savedCard = newCardPayment ? undefined : findCardToPay(cards, chosenToken);

  const formSettings = savedCard ? defaultCardOnFilePayment : brandedDefaultCardPayment;
  // The old session is deleted before a new one is requested, so its data can't be mistaken for
  // the new one's. With `track: false` the mutation leaves no entry in the query cache, and its
  // outcome comes from the returned promise.
  const session = useHostedFormSession(() => {
    dispatch(slices.payment.actions.deletePaymentSession());
    return dispatch(FPPaymentInitialization.initiate(formSettings, { track: false }));
  }, formSettings.paymentType);

  // The local state switches the form to the other card, and the dispatch tells the rest of the
  // app.
  function choose({ token }: PaymentCard) {
    setChosenToken(token);
    dispatch(slices.payment.actions.chooseCard(token));
  }

  const { hasSpoken, height, fieldValidity, note } = useHostedFormState(formSettings.paymentType);
  const holder = useCardholderName();
  useNamePrefill(holder.prefill);
  // A saved card passes `undefined`, so empty name fields, which aren't on screen then, can't keep
  // the button covered.
  const isActive = usePayButtonState(fieldValidity, savedCard ? undefined : holder.isValid);
  const { payWithKeys } = useCardPayment();
  // The form's reported height wins; before that it is 168 for a saved card and 462 for a new one.
  const boxHeight = height ?? (savedCard ? CARD_SELECTOR_HEIGHT : FREEDOMPAY_IFRAME_HEIGHT);

  // Keys with an invalid name pay nothing: the name's problems are shown and the screen stays
  // open. Otherwise the payment is started and the screen closes at once, without waiting for the
  // result.
  function onMessage(message: FormMessage) {
    note(message);
    // `fieldValidity` may be stale, but the card form sends `keys` only if all its fields are valid.
    if (message.keys && (savedCard || holder.isValid)) {
      payWithKeys(message.keys, savedCard, holder.readNameOnCard());
      navigation.goBack();
    } else if (message.keys) holder.showProblems();
    else if (message.hasNetworkFailed) leaveAfterNetworkFailure(navigation);
  }

  if (session.hasFailed) {
    return (
      <Modal onRequestClose={navigation.goBack} style={styles.backdrop}>
        <View style={{ minHeight: boxHeight }}>
          <HostedFormErrorPage texts="checkout" error={session.error} onRetry={session.retry} />
        </View>
      </Modal>
    );
  }
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        {savedCard ? (
          <SavedCardSelector cards={cards} chosen={savedCard} onChoose={choose} />
        ) : (
          <CardholderNameFields control={holder.control} />
        )}
        {session.isOpen && url ? (
          <HostedFormBox
            // Remount the form for another card, or the previous card's security code would stay in the form.
            key={savedCard?.token}
            url={url}
            title={t('checkout.payWithCreditCard')}
            height={boxHeight}
            isButtonCovered={!isActive}
            onPressCover={holder.showProblems}
            onMessage={onMessage}
            errorParam="_e"
          />
        ) : null}
        <PolicyAgreement />
      </Screen>
      <HostedFormLoader session={session} isReady={hasSpoken} texts="checkout" />
    </>
  );
}

/** For new cards only. Customers choose a saved card in `MoreOptionsModal`. */
function FiservPayment({ route, navigation }: Props) {
  const dispatch = useAppDispatch();
  const url = useAppSelector(select.payment.iframeURL);
  const config = useAppSelector(select.payment.paymentInitFiservConfig);
  // Retrying runs this callback again, so it must do the complete job: drop the old session, then
  // ask for a new one.
  const session = useHostedFormSession(() => {
    dispatch(slices.payment.actions.deletePaymentSession());
    return dispatch(fiServPaymentInitialization.initiate(undefined, { track: false }));
  });
  const { hasSpoken, height = FISERV_IFRAME_HEIGHT, fieldValidity, note } = useHostedFormState();
  // Called only for its analytics; the result isn't needed because this form has no button cover.
  // No name state is passed, so a new card counts as complete from five valid fields.
  usePayButtonState(fieldValidity);
  const { payWithToken, keepToken } = useCardPayment();

  function onMessage(message: FormMessage) {
    note(message);
    if (message.token) {
      // With `route` in the params, the caller wants the card itself, so it is handed over and not
      // charged here. Without it, the order is paid right away.
      if (route.params?.route) route.params.onSelectPaymentCard?.(keepToken(message.token));
      else payWithToken(message.token);
      navigation.goBack();
    } else if (message.hasNetworkFailed) leaveAfterNetworkFailure(navigation);
  }

  if (session.hasFailed) return <HostedFormErrorPage texts="checkout" error={session.error} onRetry={session.retry} />;
  // The form needs the access token as well as the URL, so it waits for both. The loader sits
  // outside the screen and learns from `hasSpoken` when the form has sent its first message.
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        {session.isOpen && url && config.accessToken ? (
          <HostedFormBox
            url={url}
            fiservConfig={config}
            title={t('checkout.payWithCreditCard')}
            height={height}
            onMessage={onMessage}
            errorParam="_e"
          />
        ) : null}
      </Screen>
      <HostedFormLoader session={session} isReady={hasSpoken} texts="checkout" />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
