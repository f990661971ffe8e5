export const bagTexts = {
  bag: {
    yourBagTitle: 'Your Bag',
    emptyBagTitle: "There's no meat here",
    emptyBagSubtitle: "We know you're hungry, but you haven't added any items to your bag yet.",
    suggestedSell: 'ADD ONS FOR YOU',
    dealAlertModal: {
      title: 'continue?',
      subtitle: 'Are you sure you want to',
      description:
        'You haven’t fulfilled the requirements for your <bold>{{offerName}}</bold>. The deal will not be redeemed. Are you sure you want to continue to checkout?',
      descriptionReward:
        'You haven’t fulfilled the requirements for your <bold>{{offerName}}</bold>. The deal will not be redeemed. Are you sure you want to continue to checkout?',
      locationDescription:
        'The <bold>{{offerName}}</bold> is not available at this location. The deal will not be redeemed. Are you sure you want to continue to checkout?',
      confirmButtonText: 'Checkout now',
      goBack: 'Go back',
      cancelButtonText: 'Add more items',
      locationPromoCodeDescription:
        'The <bold>{{offerName}}</bold> Promo Code is not available at this location. Are you sure you want to continue to checkout?',
    },
    selectDifferentLocation: 'Select a Different Location',
    promoCodeBeingApplied: 'Your Promo Code is\nBeing Applied.',
    promoCodeBeingRemoved: 'Your Promo Code is\nBeing Removed.',
    promoCodeUpdated: 'Promo code has been updated.',
    promoCodeApplied: 'Promo code has been applied.',
    promoRemoved: 'Promo code has been removed.',
    promocode: 'Promo Code',
    promoApplied: 'Promo Code Applied',
    promoExpired: 'This promo code is expired or no longer available.',
    rewardIsNotAvailableMessage:
      'This Reward is not available at this location. Select a new location to use this Reward.',
    promoCodeUnavailableAtLocation: 'This Promo code is not available at this location.',
    promocodeAlreadyUsed: 'Promo Code has already been used.',
    promoCodeExpired: 'Promo Code has expired.',
    promoCodeInValid: 'Promo code is not valid.',
    promoCodeLimitReached: 'Promo code is no longer available.',
    promo500ErrorMessage: 'We’re experiencing some technical difficulties. Please try again.',
    promo400ErrorMessage: 'This promo code is not valid.',
  },
  bagChanges: {
    proceedToCheckoutTextMessage:
      'One or more items listed above needs to be modified or removed before you can proceed.',
    unavailableItemsTextMessage: 'One or more items in your bag is no longer available:',
    availableItemsTextMessage: 'These items in your bag are still available:',
    priceChangesTextMessage: 'The price on one or more items in your bag has changed.',
    unavailableDaypartItemMessage:
      'This product is only available during a specific period of time. Update your chosen time to order this product or choose another product.',
  },
};
