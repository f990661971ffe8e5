/*
 * Adds a credit card through a payment form hosted by a gateway, with the card's settings entered
 * in the app's own fields. The brand decides between two forms, Fiserv and FreedomPay. Each opens
 * a session, reads the resulting URL from the store and shows the hosted form. The hosted form
 * reports its height, failures and card data as messages, and the card data starts the save. A
 * successful save closes the screen.
 */
import { isRejectedOrBlocked } from '@corvane/core';
import type { WebViewHandle } from '@corvane/platform';
import { HeaderTwo, Loader, LoadingOverlay } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CardholderNameFields, useCardholderName } from '../../components/payments/CardholderNameFields';
import { accountOfCard } from '../../components/payments/hostedForm/accountOfCard';
import { HostedFormBox } from '../../components/payments/hostedForm/HostedFormBox';
import { HostedFormErrorPage } from '../../components/payments/hostedForm/HostedFormErrorPage';
import { HostedFormLoader } from '../../components/payments/hostedForm/HostedFormLoader';
import { leaveAfterNetworkFailure } from '../../components/payments/hostedForm/leaveAfterNetworkFailure';
import type { FiservCard, FormMessage, FreedomPayCard } from '../../components/payments/hostedForm/readFormMessage';
import { Screen } from '../../components/screen/Screen';
import { isBrandIn } from '../../config/brand';
import { FISERV_IFRAME_ENABLED } from '../../config/features/payment';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { brandedDefaultAddCardPayload } from '../../config/payment/cardForms';
import { useHostedFormSession, useHostedFormState } from '../../hooks/payments/hostedForm';
import { useSaveCard } from '../../hooks/payments/walletCalls';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { reportUnsavedCard } from './AddCardErrorToast';
import { CardSettingsFields, useCardSettings } from './CardSettingsFields';

type Props = ScreenProps<'ADD_CARD'>;

const { addFiServCardInitialization, addFPCardInitialization } = queryApi.endpoints;

const EXTRA_FORM_HEIGHT = 5;

/**
 * Zero until the form reports its height; after that, slightly more than reported. A report of 300
 * gives 305.
 */
const boxHeight = (reported?: number) => (reported === undefined ? 0 : reported + EXTRA_FORM_HEIGHT);

export function AddCardScreen(props: Props) {
  const dispatch = useAppDispatch();
  // The session data is in the store, which outlives the screen, so it is deleted on unmount.
  // Doing this in the parent covers both forms.
  useEffect(() => () => void dispatch(slices.payment.actions.deleteAddCardSession()), [dispatch]);
  return isBrandIn(FISERV_IFRAME_ENABLED) ? <AddFiservCardForm {...props} /> : <AddFreedomPayCardForm {...props} />;
}

function AddFreedomPayCardForm({ navigation }: Props) {
  const dispatch = useAppDispatch();
  // Untracked, because the form reads the URL and the session key from the payment state, not from
  // the mutation's result.
  const session = useHostedFormSession(() =>
    dispatch(addFPCardInitialization.initiate(brandedDefaultAddCardPayload, { track: false })),
  );
  const url = useAppSelector(select.payment.addCardIFrameURL);
  const sessionKey = useAppSelector(select.payment.addCardSessionKey);
  const settings = useCardSettings();
  const holder = useCardholderName();
  const { height, fieldValidity, note } = useHostedFormState();
  const { addCard, isSaving } = useSaveCard();

  // Covers just the fields drawn by the app. The gateway's fields report their validity through
  // messages.
  const areOwnFieldsValid = settings.isValid && holder.isValid;

  // Also runs when the customer presses the cover over the hosted form's button, which is there
  // while a field of either kind is invalid.
  function showProblems() {
    settings.showProblems();
    holder.showProblems();
  }

  // Uses the first payment key and sends it with the session key, the app's own settings and the
  // name on the card.
  async function save({ paymentKeys: [paymentKey], cardIssuer: cardType, postalCode }: FreedomPayCard) {
    const nameOnCard = holder.readNameOnCard();
    const outcome = await addCard({
      payload: { ...settings.read(), paymentKey, sessionKey, cardType, nameOnCard, postalCode },
    });
    // If the card wasn't saved, the screen stays open with what the customer entered.
    if (outcome?.isSaved) navigation.goBack();
  }

  function onMessage(message: FormMessage) {
    // Comes first, so that the height and the field validity are recorded whatever else the
    // message contains.
    note(message);
    // The gateway's form only sends `keys` if its fields are valid.
    if (message.keys && areOwnFieldsValid) void save(message.keys);
    else if (message.keys) showProblems();
    if (message.hasNetworkFailed) leaveAfterNetworkFailure(navigation);
  }

  // An open session without a URL has nothing to show, so it is treated like a failed one.
  if (session.hasFailed || (session.isOpen && !url))
    return <HostedFormErrorPage texts="common" onRetry={session.retry} />;
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        {session.isOpen ? (
          <>
            <HeaderTwo role="heading" style={styles.title}>
              {t('account.newPaymentMethod')}
            </HeaderTwo>
            <CardSettingsFields {...settings.fields} />
            <CardholderNameFields control={holder.control} />
            <HostedFormBox
              url={url}
              title={t('account.addCard')}
              height={boxHeight(height)}
              isButtonCovered={!areOwnFieldsValid || fieldValidity.includes(false)}
              onPressCover={showProblems}
              onMessage={onMessage}
            />
          </>
        ) : null}
      </Screen>
      <HostedFormLoader session={session} isReady={height !== undefined} texts="common" />
      <LoadingOverlay isActive={isSaving} title={t('common.loading')} />
    </>
  );
}

/**
 * Unlike the FreedomPay form, this one has no fields for the cardholder's name, and the hosted
 * form also receives a configuration from the store.
 */
function AddFiservCardForm({ route, navigation }: Props) {
  const dispatch = useAppDispatch();
  const session = useHostedFormSession(() =>
    dispatch(addFiServCardInitialization.initiate(undefined, { track: false })),
  );
  const url = useAppSelector(select.payment.iframeURL) ?? '';
  const config = useAppSelector(select.payment.addCardFiservConfig);
  const settings = useCardSettings();
  const { height, note } = useHostedFormState();
  const { addCardFiServ, isSaving } = useSaveCard();
  const form = useRef<WebViewHandle>(null);
  // Goes from allowed to shown at the first network failure, and to used when the customer
  // retries. It never goes back to allowed while the form is mounted, so a second network failure
  // closes the screen.
  const [networkPage, setNetworkPage] = useState<'allowed' | 'shown' | 'used'>('allowed');

  /** Only the first network failure offers a retry. Any other failure closes the screen. */
  function fail(hasNetworkFailed: boolean, error?: unknown) {
    // Returns before the report, because the error page already tells the customer about the
    // failure.
    if (hasNetworkFailed && networkPage === 'allowed') return setNetworkPage('shown');
    // A failure announced by the hosted form has no error object, so the log gets an empty error
    // text.
    navigation.goBack();
    reportUnsavedCard(error);
  }

  async function save(card: FiservCard) {
    // The card data was already taken from the message, so reloading the hosted form doesn't lose
    // it.
    form.current?.reload();
    // The general error toast is hidden because fail shows either the error page or its own toast.
    const outcome = await addCardFiServ({
      payload: accountOfCard(card, { ...settings.read(), sessionKey: config.accessToken ?? '' }),
      meta: { shouldHideErrorToast: true, walletSectionName: route.params.from },
    });
    // A rejected or blocked request is final and closes the screen. Any other error is treated as
    // a network failure, which may still offer the retry. Without an outcome, nothing happens.
    if (outcome?.error) fail(!isRejectedOrBlocked(outcome.error), outcome.error);
    else if (outcome) navigation.goBack();
  }

  function onMessage(message: FormMessage) {
    note(message);
    // A token without credit card data is ignored.
    if (message.token?.credit) void save(message.token);
    if (message.hasNetworkFailed) fail(true);
  }

  function retry() {
    // A session that failed to open also leads here, but then the state is still allowed or used,
    // so that retry doesn't spend the one for network failures. Leaving shown also takes the error
    // page away.
    if (networkPage === 'shown') setNetworkPage('used');
    session.retry();
  }

  if (session.hasFailed || networkPage === 'shown') return <HostedFormErrorPage texts="common" onRetry={retry} />;
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        {session.isOpen ? (
          <>
            <CardSettingsFields {...settings.fields} />
            <HostedFormBox
              ref={form}
              url={url}
              fiservConfig={config}
              title={t('account.addCard')}
              height={boxHeight(height)}
              onMessage={onMessage}
              errorParam="error"
            />
          </>
        ) : null}
      </Screen>
      <HostedFormLoader session={session} isReady={height !== undefined} texts="common" />
      <Loader isActive={isSaving} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  title: { marginBottom: 20 },
});
