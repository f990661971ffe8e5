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
    },
  },
  bagChanges: {
    proceedToCheckoutTextMessage:
      'One or more items listed above needs to be modified or removed before you can proceed.',
    unavailableItemsTextMessage: 'One or more items in your bag is no longer available:',
    priceChangesTextMessage: 'The price on one or more items in your bag has changed.',
    unavailableDaypartItemMessage:
      'This product is only available during a specific period of time. Update your chosen time to order this product or choose another product.',
  },
};
