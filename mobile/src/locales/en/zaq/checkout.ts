export const checkoutTexts = {
  checkout: {
    moreOptionsModalTitle: 'More Options',
    policyAgreement:
      'By tapping the "PAY" button, you authorize the Zaquintar location listed to charge your credit card for the full amount and you agree to Zaquintar’s',
    submitAndPayInStore: 'Submit & pay in store',
    payInStoreOnly: 'This store only allows for in-store payment',
    maxOrderAmountError:
      'Online orders over ${{maxAmount}} cannot  be placed. Please, call the restaurant to fulfill your order \n {{phoneNumber}}',
    genericErrorStart: 'We are experiencing technical difficulties, please try calling your local store at ',
    genericErrorStartMissingPhone: 'We are experiencing technical difficulties, Please ',
    genericErrorOr: ' or ',
    genericErrorEnd: 'select a different location.',
    privacyPolicyNotify:
      'You’ll receive automated text messages from us or our delivery partners for this order only. Please visit our ',
    payWithGiftCardModal: {
      giftCardAppliedToast: 'Gift card has been applied',
      giftCardAppliedNeedAdditionalToast: "Gift card applied, add addt'l payment method",
      giftCardsTakenOffToast: 'Gift card taken off this order. It was not charged.',
      giftCardAddError: 'There was a problem, check gift card info and try again.',
      maxNumberOfGiftCardsAppliedToast: 'Maximum number of gift cards already applied',
      remainingGiftCardBalance: 'Remaining ${{monetaryString}}',
      addAnotherPaymentMethod: 'Add another payment method',
      giftCardAlreadyBeenApplied: 'Gift card has already been applied to order.',
      gitCardZeroBalance: 'This gift card has no balance left.',
    },
  },
  giftCard: {
    addGiftCard: 'Add Gift Card',
    requirements1: 'Max of {{count}} Gift Cards',
    requirements2: 'Card must have {{count}}-digit PIN',
  },
  tip: {
    noTip: 'NO TIP',
  },
};
