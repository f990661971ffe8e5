import { AddNewPaymentItemButton, ApplePayButton, CreditCard, CreditCardDetails, GiftCard } from '@corvane/ui-kit';
import { GiftCardViewPng } from '../../src/assets/images/payment/pictures';
import { LONG_TEXT, Page, Sample } from '../Sample';

const card = { maskedCardNumber: 'XXXXXXXXXXXX4242', expiryMonth: 5, expiryYear: 2099 };
const giftCard = {
  cardNumber: '6006490000000025',
  source: GiftCardViewPng,
  labelPositiveBalance: 'Edit',
  labelZeroBalance: 'Remove',
};

export function PaymentsPage() {
  return (
    <Page>
      <Sample title="CreditCard: default, long name, expired and of an unknown kind">
        <CreditCard {...card} cardType="VISA" nickname="Everyday" preferred />
        <CreditCard {...card} cardType="Mastercard" nickname={LONG_TEXT} />
        <CreditCard {...card} cardType="Other" expiryYear={21} />
      </Sample>
      <Sample title="CreditCardDetails: expired" style={{ gap: 0 }}>
        <CreditCardDetails
          cardType="Discover"
          nickname="Old card"
          cardNumber="****1117"
          expDateText="05/21"
          isCardExpired
        />
      </Sample>
      <Sample title="GiftCard: with a balance, empty">
        <GiftCard {...giftCard} nickname="From Sam" balance={125.5} />
        <GiftCard {...giftCard} nickname={LONG_TEXT} balance={0} />
      </Sample>
      <Sample title="AddNewPaymentItemButton">
        <AddNewPaymentItemButton buttonTitle="Add a card" />
        <AddNewPaymentItemButton buttonTitle={LONG_TEXT} />
      </Sample>
      <Sample title="ApplePayButton and its WalletPayLogo: plain, with a text, disabled">
        <ApplePayButton text="" />
        <ApplePayButton text="Pay with" />
        <ApplePayButton isDisabled />
      </Sample>
    </Page>
  );
}
