/*
 * Shows the customer's saved credit cards and, for some brands, gift cards, with actions to add,
 * edit and remove them. The parent watches the loading of the wallet and passes `canAdd` down,
 * while both sections read their cards from the store and draw them inside the same section
 * component. Making a credit card the default sends a request from here. Adding, editing and
 * removing navigate to other screens, which get what they need as route parameters.
 */
import { AccountType, type PaymentCard } from '@corvane/core';
import { CreditCard, Divider, formatCardNumber, GiftCard, Icon, showToast } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { GiftCardIcon } from '../../assets/images/payment/drawings';
import { isSwitchOn } from '../../config/BuildConfig';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ADD_GIFT_CARD_WALLET_ENABLED } from '../../config/features/payment';
import { MAX_AMOUNT_OF_CREDIT_CARDS, MAX_AMOUNT_OF_GIFT_CARDS } from '../../config/payment/walletLimits';
import { useLoadState } from '../../hooks/app/useLoadState';
import { showCardChangeError, useMakeDefaultCard, useSavedCardsQuery } from '../../hooks/payments/walletCalls';
import { t } from '../../locales/t';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { ListFallback } from '../emptyState/ListFallback';
import { UnknownBalance } from './UnknownBalance';
import { WalletSection } from './WalletSection';
import { cardLabelOf, isUnexpiredCard, sortByBalance, sortForWallet } from './walletLists';

/**
 * Both add screens receive this route name as their `from` parameter.
 */
const from = ERouteNames.ACCOUNT;

/** The page around this component must provide the scroll view and the side margins. */
export function PaymentMethods() {
  const { refetch } = useSavedCardsQuery();
  const load = useLoadState('getUserPaymentCards');
  // Cards that are already in the store stay visible even if `load` isn't "loaded", and the
  // fallback is then rendered below them. A loaded wallet without cards still shows its sections,
  // because `canAdd` is true and the customer needs the add buttons.
  const hasCards = useAppSelector(
    (state) => select.user.creditCards(state).length > 0 || select.user.giftCards(state).length > 0,
  );
  // Before the wallet has loaded, the app can't tell whether the maximum number of cards is reached.
  const canAdd = load === 'loaded';

  return (
    <View>
      {canAdd || hasCards ? (
        <>
          <CreditCards canAdd={canAdd} />
          {isBrandIn(ADD_GIFT_CARD_WALLET_ENABLED) ? (
            <>
              <Divider color="grey.4" style={styles.divider} />
              <GiftCards canAdd={canAdd} />
            </>
          ) : null}
        </>
      ) : null}
      <ListFallback load={load} onRetry={refetch} />
    </View>
  );
}

function CreditCards({ canAdd }: { canAdd: boolean }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // `onRemove` searches this sorted array by position, so the list on the screen must be drawn
  // from the same array.
  const cards = sortForWallet(useAppSelector(select.user.creditCards));
  const chosenCard = useAppSelector(select.payment.chosenCard);
  const [makeDefault] = useMakeDefaultCard();

  // The order of the steps matters: the chosen card is forgotten only after the request has
  // succeeded. If the request fails, the customer sees an error and the current order keeps its
  // card. With the feature switched off, pressing does nothing.
  async function onMakeDefault(card: PaymentCard) {
    if (!isSwitchOn('FEATURE_DEFAULT_CARD_ENABLED')) return;
    const { error } = await makeDefault({ cardToken: card.token });
    if (error) return showCardChangeError(error, 'paymentMethods.creditCardEditError');
    // Forget the card that was chosen for the current order, so that the new default card pays this order.
    dispatch(slices.payment.actions.forgetChosenCard(chosenCard));
    if (isBrandIn(BRAND_IDS.Nobix)) showToast(t('paymentMethods.defaultNow', { card: cardLabelOf(card) }));
  }

  // Gift cards use the same route, so `accountType` is what tells the two kinds apart there.
  const onEdit = ({ token, nickname }: PaymentCard) =>
    navigation.navigate('EDIT_CREDIT_CARD', { cardToken: token, cardName: nickname, accountType: AccountType.CARD });

  // Passes along the next usable card in display order, looking only behind the removed one. With
  // cards A, B and C, of which B has expired, removing A at position 0 searches from index 1 and
  // finds C. Removing C searches from index 3, which gives an empty array, so `nextCard` is
  // `undefined`.
  const onRemove = (card: PaymentCard, position: number) =>
    navigation.navigate('PAYMENT_CONFIRMATION_MODAL', {
      cardToken: card.token,
      cardName: cardLabelOf(card),
      nextCard: cards.slice(position + 1).find(isUnexpiredCard),
    });

  const onAdd = () => navigation.navigate('ACCOUNT_STACK', { screen: 'ADD_CARD', params: { from } });

  return (
    <WalletSection
      kind="Credit"
      icon={<Icon name={cardIcon} size={18} color="common.black" />}
      title={t('paymentMethods.creditCards')}
      addTitle={t('paymentMethods.addNewCreditCard')}
      onAdd={canAdd && cards.length < MAX_AMOUNT_OF_CREDIT_CARDS ? onAdd : undefined}
    >
      {cards.map((card, position) => (
        <CreditCard
          key={card.token}
          testID={`${card.maskedCardNumber} Credit Card - ${position + 1} Container`}
          maskedCardNumber={card.maskedCardNumber}
          cardType={card.cardType}
          nickname={card.nickname}
          preferred={card.preferred}
          expiryMonth={card.expiryMonth}
          expiryYear={card.expiryYear}
          onMakeDefault={() => void onMakeDefault(card)}
          onEdit={() => onEdit(card)}
          onRemove={() => onRemove(card, position)}
          creditCardDetailStyles={creditCardDetailStyles}
          style={styles.row}
        />
      ))}
    </WalletSection>
  );
}

/**
 * A missing balance isn't the same as an empty card. `balance` is an object, so a card with the
 * value 0 counts as known, and the notice appears only under a card that has no balance object at
 * all.
 */
function GiftCards({ canAdd }: { canAdd: boolean }) {
  const navigation = useNavigation();
  const cards = sortByBalance(useAppSelector(select.user.giftCards));
  const accountType = AccountType.GIFT_CARD;

  // A gift card has no separate token here, so its number takes that role. The label is built from
  // the last four characters only: a number ending in 1234 hands "1234" to `formatCardNumber`. A
  // number shorter than four characters would be used whole.
  const onRemoveGiftCard = (cardToken: string) =>
    navigation.navigate('PAYMENT_CONFIRMATION_MODAL', {
      cardToken,
      cardName: `${t('paymentMethods.giftCardPrefix')} ${formatCardNumber(cardToken.slice(-4))}`,
      accountType,
    });

  const onAdd = () => navigation.navigate('ACCOUNT_STACK', { screen: 'ADD_GIFT_CARD', params: { from } });

  return (
    <WalletSection
      kind="Gift"
      icon={<GiftCardIcon color={palette.common.black} />}
      title={t('paymentMethods.giftCards')}
      addTitle={t('paymentMethods.addNewGiftCard')}
      onAdd={canAdd && cards.length < MAX_AMOUNT_OF_GIFT_CARDS ? onAdd : undefined}
    >
      {cards.map(({ number, nickname, balance }) => (
        <View key={number} style={styles.giftCard}>
          <GiftCard
            cardNumber={number}
            nickname={nickname}
            balance={balance?.value}
            onEdit={() =>
              navigation.navigate('EDIT_CREDIT_CARD', { cardToken: number, cardName: nickname, accountType })
            }
            onRemove={() => onRemoveGiftCard(number)}
          />
          {balance ? null : <UnknownBalance />}
        </View>
      ))}
    </WalletSection>
  );
}

/**
 * This constant and the styles below are declared after the components that use them. That works
 * because they are read during rendering, when the whole module has been evaluated. Reading them
 * at the top level further up would throw.
 */
const cardIcon = isBrandIn(BRAND_IDS.Nobix) ? 'credit-card-nobix' : 'credit-card';

const creditCardDetailStyles = byBrand(
  { [BRAND_IDS.Mervos]: { nicknameText: { fontFamily: 'MervosSirloin-Regular' } } },
  undefined,
);

const styles = StyleSheet.create({
  row: { marginBottom: 14 },
  giftCard: { gap: 10, marginBottom: 14 },
  divider: { marginVertical: 20 },
});
