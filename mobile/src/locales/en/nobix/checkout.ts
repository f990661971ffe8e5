export const checkoutTexts = {
  reviewOrder: {
    tipsTitle: 'Tip',
    maxTipExceedError: 'We appreciate your generosity, but tips through the app are limited to {{currency}}{{amount}}.',
    discountsAppliedTitle: 'Discount Applied',
  },
  giftCard: {
    add: 'Add',
    cancel: 'Cancel',
    addGiftCard: 'Add Gift Card',
    editGiftCard: 'Edit Gift Card',
    useGiftCard: 'Pay with Gift Card',
    minMax: '$ {{min}} min/ $ {{max}} max',
    min: '$ {{min}} min',
    unknownBalance: 'We can’t read the balance of this card right now.',
    pay: 'Pay',
    checkNumberAndPin: 'There was a problem with this gift card. Please check its number and PIN, and try again.',
  },
  checkout: {
    payWithApplePay: 'Pay with',
    payWithNewCreditCard: 'Add New Credit Card',
    moreOptionsModalTitle: 'Choose Saved Cards',
    moreOptions: 'Change Payment Option',
    payWith: 'Pay with {{name}}',
    payWithCreditCard: 'Pay with Credit or Debit Card',
    addCreditDebitCard: 'Add a Credit/Debit Card',
    payWithGiftCard: 'Pay with Gift Card',
    pickupInfo: 'Pick Up Time',
    pickupOptions: 'Pick Up Options',
    pickupTime: 'Pick Up Time',
    pickupLocation: 'Pick Up Location',
    pleaseWait: 'Please Wait',
    orderProcessing: 'Your Payment is\nBeing Processed.',
    deliveryAddress: 'Delivery Address',
    changeAddress: 'Change Address',
    payWithGiftCardModal: {
      applyCard: 'Apply Gift Card',
      removeCard: 'Remove Gift Card',
      giftCardRemovedToast: 'Gift card has been removed.',
      giftCardAppliedToast: 'Gift card has been applied.',
      giftCardAddedToast: 'Gift card has been added.',
      gitCardZeroBalance: 'This gift card has no balance left.',
      giftCardAppliedNeedAdditionalToast: 'Gift card applied. Select another payment method to complete balance.',
      giftCardAddError: 'We’re experiencing some technical difficulties. Please try again.',
      maxNumberOfGiftCardsAppliedToast: 'Maximum number of gift cards already applied.',
      remainingGiftCardBalance: '- ${{monetaryString}}',
      addAnotherPaymentMethod: 'Choose another payment method to complete the payment',
      giftCardAlreadyBeenApplied: 'This gift card is already added.',
      giftCardAlreadyBeenSaved: 'This gift card is already saved to your account.',
      giftCardAlreadyBeenSavedToAnotherAccount:
        'We’re sorry, but this gift card has already been added to another account.',
      insufficientGiftCardBalance: 'This card cannot be used at this time – insufficient balance to cover this order.',
      giftCardBalance: 'Card Balance: ${{balance}}',
      tryDifferentGiftCard: 'Try a Different Gift Card',
      giftCardLabel: 'New Gift Card',
      loaderTitle: 'Your Gift Card is Being Added',
      giftCardInsufficientBalanceForOrder: 'Insufficient balance for this order',
      giftCardInsufficientBalance: 'Insufficient balance',
      giftCardNotePrefix: 'NOTE: ',
      giftCardNote: 'You are temporarily unable to reload your gift card at checkout at this time.',
      giftCardsLimitNote: "Your account already holds the maximum of 5 gift cards, so this card won't be saved.",
      reloadGiftCardBalanceIsTooLow: 'Balance is too low, please reload at least $',
      reloadGiftCard: 'Reload Gift Card',
      giftCardsLimitNoteForReload:
        "You already have 5 saved gift cards.This new card can be used for this order but won't be saved.",
      giftCardsLessThanLimitNoteForReload:
        'This new card can be used for this order and will be saved to your account.',
    },
    reloadGiftCard: {
      currentAmount: 'Current Amount',
      reloadAmount: 'Reload Amount',
      headerLabel: 'Reload Gift Card',
      paymentMethod: 'CREDIT OR DEBIT CARD ',
      addNewPayment: 'Add New Payment Method',
      placeOrderButton: 'Reload & Place Order',
      reloadAndPlaceOrder: "Your Gift Card is Being Reloaded and We're Placing Your Order.",
      reloadGiftCardBalanceIsTooLow: 'Balance is too low, please reload at least ${{amount}}.',
      selectPaymentMethod: 'Select Payment Method',
      reloadWith: 'Reload With',
      payWith: 'Pay with',
      invalidReloadAmount: 'Reload amount must be ${{max}} or less',
      reloadWithGooglePay: 'Using Google Pay? Your gift card will reload and your order will be placed after paying.',
      reloadWithApplePay: 'Using Apple Pay? Your gift card will reload and your order will be placed after paying.',
      reloadGiftCardError:
        'We’re unable to reload and place your order, please try again or use a different payment method.',
      earlierOrderUnknown:
        'We do not know yet whether your last order was placed, so your gift card was not reloaded. Please try again in two minutes.',
      reloadedTooLow:
        'Your gift card was reloaded and now holds {{balance}}. This order needs {{missing}} more, so nothing was ordered.',
      reloadStays: 'Nothing was ordered, but your gift card was reloaded. It keeps its {{balance}} for your next try.',
      reloadedBefore:
        'Your gift card was reloaded. It held {{balance}} before this order, and what the order leaves stays on it.',
      posFailed:
        'We’re sorry, there was a problem submitting your order. We’d be happy to serve you at our restaurant or you may try resubmitting your online order in 10 minutes.',
      tooLittleForOrder: 'A reload adds ${{max}} at most, which is too little for this order.',
      reloadedMoreTitle: 'More was reloaded than you asked for',
      reloadedMore:
        'The connection broke, and {{reloaded}} went through instead of {{wanted}}. You were charged for all of it. Your gift card held {{balance}} before this order, and what the order leaves stays on it.',
      interrupted:
        'The app was closed while it reloaded your gift card. The reload may have gone through, so please check the balance before you reload the card again.',
      other: 'Other',
    },
    form: {
      zipcode: {
        placeholder: 'Enter zip code',
        validation: {
          incomplete: 'Zip Code is incomplete',
          characters: 'Numeric characters only',
          incorrect: 'Zip Code is invalid',
          googleApiInvalidZipcode: 'Enter a valid 5-digit ZIP code.',
        },
      },
      phoneNumber: {
        validation: {
          incomplete: 'Phone Number is incomplete',
        },
      },
      fulfillment: {
        validation: {
          incorrect: 'Scheduled Pickup time is invalid. Please review your selection.',
        },
      },
      firstLastName: {
        validation: {
          profanity: 'Please use a different name to proceed',
          unchecked: 'We couldn’t check this name. Please try again.',
        },
      },
      instructions: {
        label: 'DROPOFF INSTRUCTIONS (OPTIONAL)',
        placeholder: 'How do you want your order delivered?',
      },
    },
    deliveryOptions: {
      leaveAtDoor: {
        title: 'Leave at Door',
        description: 'We’ll leave your order in front of the door.',
      },
      handItToMe: {
        title: 'Hand it to Me',
        description: 'Our driver will hand your order to you.',
      },
    },
    subscribe: {
      details:
        'By placing an order, you agree to get automated text messages about it from us or our delivery partners. Standard text message and data rates apply. Not all carriers covered. Text STOP to stop getting text messages.',
    },
    phoneNumber: {
      label: 'Mobile number',
      placeholder: 'Enter Mobile Number',
      legalText:
        'By entering your phone number above, you agree to get automated text messages from us or our delivery partners, when you place an order. Standard text message and data rates apply. Not all carriers covered. Text STOP to stop getting text messages.',
      validation: {
        incorrect: 'Please enter a valid 10-digit mobile number',
        incomplete: 'Phone Number is incomplete',
      },
    },
  },
};
