export const bagTexts = {
  bag: {
    serviceValue: 'TBD',
    promoCodeAppliedTitle: 'Promo Code Applied',
    orderSummary: 'Order Summary',
    removeProductTitle: 'Remove',
    promoCodeMembersOnly: 'This promo code is for members only.',
    promoExpirationAlertTitle: 'Continue?',
    promoExpirationAlertSubtitle: 'Are You Sure You Want To',
    promoExpirationAlertText:
      'Your Promo Code has expired and can’t be redeemed. Do you wish to continue without the promo code?',
    emptyBagTitle: 'Your bag is empty',
    needCarriersSectionTitle: 'Need Carriers?',
    emptyBagSubtitle:
      "Start an order to add items to your bag. Don't forget to sign in or sign up for exclusive perks!",
    signedInEmptyBagSubtitle: 'Start an order to add items to your bag.',
    add: 'Add',
    extra: 'Extra',
    regular: 'Regular',
    easy: 'Easy',
    none: 'None',
    no: 'No',
    calories: '{{value}} cal',
    itemAdded: '{{item}} has been added.',
    itemRemoved: '{{item}} has been removed.',
    addCondiments: 'Add Condiments',
    free: 'Free',
    redeemDeal: 'Rewards',
    wasRemoved: 'Was Removed!',
    undoRemovedItemTitle: 'Add This Item Back to Your Bag',
    condimentsInBagWithoutItems: 'Sorry, we can’t accept this order. Please add an item from our menu to your bag.',
    appliedDeal: 'Rewards Applied',
    rewardIsNotAvailableTitle: 'Continue?',
    rewardIsNotAvailableSubtitle: 'Are You Sure You Want To',
    rewardIsNotAvailableAlert: 'Your reward is not available at this location and will not be redeemed.',
    goBack: 'Go Back',
    applyDeal: 'Apply Reward',
    rewardIsExpiredMessage: 'This reward is expired or no longer available.',
    rewardExpirationAlertText:
      'One of your rewards is expired and will not be redeemed. Are you sure you want to continue to checkout?',
    dealAlertModal: {
      title: 'Continue?',
      description:
        'You haven’t fulfilled the requirements for your <bold>{{offerName}}</bold> offer. Are you sure you want to continue to checkout?',
      descriptionReward:
        'You haven’t fulfilled the requirements for your <bold>{{offerName}}</bold> reward. The reward will not be redeemed. Are you sure you want to continue to checkout?',
      locationDescription:
        'One of your rewards is not available at this location and will not be redeemed. Are you sure you want to continue to checkout?',
    },
    storeIsClosedAlertModal: {
      title: 'We’re Sorry...',
      description:
        'We cannot process your payment because this location is closed right now. Please try a different location and place your order.',
      bagDescription:
        'We cannot checkout your order because this location is closed right now. Please try a different location and place your order.',
      ctaText: 'Got It',
    },
  },
  bagChanges: {
    removedAddons: 'Add-Ons Removed',
    removeAddons: 'Remove Add-Ons',
    proceedToCheckoutTextMessage: 'One or more of the items above require modification before you can proceed.',
    unavailableItemsTextMessage: 'Some items in your bag are no longer available.',
    unavailableModifiersTextMessage:
      'Some items are no longer available. If you have items with unavailable add-ons, you can remove them to proceed to checkout.',
    yourOrderHasBeenUpdated: 'Your order has been updated.',
  },
  deliveryModal: {
    header: 'Delivery Fee',
    body: 'The delivery fee helps cover the costs of providing delivery',
    body1: '',
    button: 'Got It',
  },
  serviceModal: {
    header: 'Service Fee',
    body: 'The service fee helps us operate our delivery business.',
    body1: ' It is not a tip for your driver.',
    button: 'Got It',
  },
  retail_deliveryModal: {
    header: 'Retail Delivery Fee',
    body: 'The retail delivery fee helps operate our delivery business for your state.',
    body1: '',
    button: 'Got It',
  },
  regulatoryModal: {
    header: 'Regulatory Fee',
    body: 'The regulatory fee helps cover the costs of local delivery regulations.',
    body1: '',
    button: 'Got It',
  },
};
