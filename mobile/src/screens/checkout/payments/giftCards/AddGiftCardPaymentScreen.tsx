/*
 * Lets the customer enter a gift card in a hosted web form and looks up its balance. The screen
 * opens a form session for the restaurant and the fulfillment type, then shows the form from the
 * URL in the store. When the form sends the card's keys, `onMessage` starts the lookup and returns
 * to the list of gift cards without waiting. The lookup's state is kept under a fixed cache key,
 * so the list can follow it after this screen has closed.
 */
import { EAddNewGiftCardsFixedCacheKey, EOrderOption } from '@corvane/core';
import { Text } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { logAddNewGiftCard } from '../../../../analytics/events/payment';
import { HostedFormBox } from '../../../../components/payments/hostedForm/HostedFormBox';
import { HostedFormErrorPage } from '../../../../components/payments/hostedForm/HostedFormErrorPage';
import { HostedFormLoader } from '../../../../components/payments/hostedForm/HostedFormLoader';
import { leaveAfterNetworkFailure } from '../../../../components/payments/hostedForm/leaveAfterNetworkFailure';
import type { FormMessage, FreedomPayCard } from '../../../../components/payments/hostedForm/readFormMessage';
import { Screen } from '../../../../components/screen/Screen';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { LIMIT_NUMBER_OF_GIFT_CARDS } from '../../../../config/payment/walletLimits';
import { useHostedFormSession, useHostedFormState } from '../../../../hooks/payments/hostedForm';
import { t } from '../../../../locales/t';
import { queryApi } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { palette } from '../../../../theme/colors/palette';
import { font, size, upper } from '../../../../theme/textStyle';
import { useCloseWhenOrderChanges } from '../useCloseWhenOrderChanges';

const { addGiftCardInitialization, postRetrieveGiftCardBalance } = queryApi.endpoints;

/**
 * Used only in the text for the customer. The form itself isn't told about it.
 */
const PIN_LENGTH = 8;

/** Used until the form reports its height. The form's button must fit in, because the web view doesn't scroll. */
const ROOMY_FORM_HEIGHT = 600;

/** `attributeValues` is either `[number]` or `[cardholderName, number]`. */
const numberOf = ({ maskedCardNumber, attributeValues: [first, second] }: FreedomPayCard) =>
  maskedCardNumber || second || first || '';

export function AddGiftCardPaymentScreen({ navigation }: ScreenProps<'ADD_GIFT_CARD_PAYMENT_SCREEN'>) {
  const dispatch = useAppDispatch();
  // "1002" becomes 1002, and a missing or unreadable ID becomes `NaN`, which `hasStore` checks
  // below.
  const storeId = Number.parseInt(useAppSelector(select.user.storeId), 10);
  const fulfillmentType = useAppSelector(select.user.orderOption);
  const idempotentId = useAppSelector(select.tally.idempotentId);
  const { iframeURL, sessionKey } = useAppSelector(select.payment.giftCardInitialization);
  // Selects a boolean, not the list, so the screen renders again only when the limit is reached or
  // left.
  const hasRoom = useAppSelector((state) => select.payment.giftCards(state).length < LIMIT_NUMBER_OF_GIFT_CARDS);
  const { hasSpoken, height = ROOMY_FORM_HEIGHT, note } = useHostedFormState();
  const hasStore = !Number.isNaN(storeId);
  useCloseWhenOrderChanges();

  // Without a restaurant the function returns `undefined` and sends no request, because the ID
  // would be `NaN`. The effect below then closes the screen.
  const session = useHostedFormSession(
    () =>
      hasStore
        ? dispatch(addGiftCardInitialization.initiate({ fulfillmentType, storeId, idempotentId }, { track: false }))
        : undefined,
    // A change of this string clears the form, so don't add `idempotentId`, which changes with each new price.
    `${storeId} ${fulfillmentType}`,
  );

  // Runs as an effect, because a screen must not navigate while it renders.
  useEffect(() => {
    if (!hasStore) navigation.goBack();
  }, [hasStore, navigation]);

  async function lookUp(keys: FreedomPayCard) {
    const { paymentKeys, attributeValues } = keys;
    // The back end expects "PICKUP" here, even if the order is a delivery.
    const body = { sessionKey, paymentKey: paymentKeys[0], fulfillmentType: EOrderOption.PICKUP };
    // If there is no masked number, `numberOf` falls back to the attributes: both `['Kim',
    // '1234']` and `['1234']` give "1234".
    const card = {
      retrieveBalanceRequest: { body, locationId: storeId },
      sessionKey,
      cardHolderName: attributeValues[0],
      maskedCardNumber: numberOf(keys),
      paymentKeys,
    };
    // The promise resolves with `error` instead of rejecting, so a failed lookup needs no `catch`.
    // `GiftCardPaymentsScreen` reads the same cache key to show its loader.
    const { error } = await dispatch(
      postRetrieveGiftCardBalance.initiate(card, { fixedCacheKey: EAddNewGiftCardsFixedCacheKey.DEFAULT }),
    );
    // Only a successful lookup counts as an added card in the analytics.
    if (!error) logAddNewGiftCard();
  }

  function onMessage(message: FormMessage) {
    // Comes first, because messages without a card matter too: they report the form's height and
    // show that it has loaded.
    note(message);
    if (message.hasNetworkFailed) return leaveAfterNetworkFailure(navigation);
    // The form sends other messages before the card. Without keys and a number, the screen stays
    // open and waits for the next one.
    if (!message.keys || !numberOf(message.keys)) return;
    // At the limit, the card is dropped without a lookup, but the screen still closes. `void`
    // marks that the lookup goes on in the background.
    if (hasRoom) void lookUp(message.keys);
    // Return to the list of gift cards, or replace this screen by the list.
    navigation.popTo('PAYMENTS_SCREEN');
  }

  // Must stay below the hooks, because React needs the same hooks in each render, with or without
  // a failure.
  if (session.hasFailed) return <HostedFormErrorPage texts="checkout" error={session.error} onRetry={session.retry} />;
  // The form appears only when the session is open and the store has its URL. The loader is told
  // by `hasSpoken` when the form has sent something.
  return (
    <>
      <Screen scroll={{ contentContainerStyle: styles.content }}>
        <Text role="heading" style={styles.title}>
          {t('giftCard.addGiftCard')}
        </Text>
        <Text style={styles.requirement}>{t('giftCard.requirements1', { count: LIMIT_NUMBER_OF_GIFT_CARDS })}</Text>
        <Text style={[styles.requirement, styles.last]}>{t('giftCard.requirements2', { count: PIN_LENGTH })}</Text>
        {session.isOpen && iframeURL ? (
          <HostedFormBox url={iframeURL} title={t('giftCard.addGiftCard')} height={height} onMessage={onMessage} />
        ) : null}
      </Screen>
      <HostedFormLoader session={session} isReady={hasSpoken} texts="checkout" />
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  title: { ...font('header'), ...size(34, 34), ...upper, color: palette.common.black, marginBottom: 12 },
  requirement: { ...font('paragraph', '500'), ...size(12, 16), color: palette.grey[6] },
  last: { marginBottom: 20 },
});
