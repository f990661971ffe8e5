export const bagTexts = {
  bag: {
    yourBagTitle: 'My Bag',
    emptyBagTitle: 'Your Bag is Empty',
    emptyBagSubtitle:
      'Are you hungry? Start an order to add items to your bag. Also you can sign up or sign in to get rewards for that!',
    signedInEmptyBagSubtitle:
      'Are you hungry? We can help with that. Start an order and earn points that you can redeem for rewards.',
    deliveryTitle: 'Delivery fee',
    deliveryValue: 'TBD',
    serviceTitle: 'Service fee',
    promocode: 'Promo Code',
    applyPromo: 'Apply',
    removePromo: 'Remove',
    promoCodeNote: 'Limited to 1 Promo Code Per Order',
    promoPlaceholder: 'Enter promo code',
    promoCodeAppliedTitle: 'Promo Code',
    promoCodeApplied: 'Promo code has been applied.',
    promoRemoved: 'Promo code has been removed.',
    promo500ErrorMessage: 'We’re experiencing some technical difficulties. Please remove and try again.',
    promoCodeInValid: 'This Promo code is not valid.',
    promoCodeExpired: 'This Promo Code has expired.',
    promocodeAlreadyUsed: 'This Promo Code has already been used.',
    promoCodeExpiredErrorMessage: 'This Promo Code has expired. Please remove it and try again.',
    promocodeInvalidForGuest: 'Sign up or sign in to use this Promo Code.',
    promoCodeBetterOfferMessage: 'We found a better offer for you!',
    promoCodeLimitReached: 'This promo code is no longer available.',
    continue: 'continue?',
    areYouSureYouWant: 'ARE YOU SURE YOU WANT TO',
    backToBag: 'Back to Bag',
    greatNews: 'GREAT NEWS!',
    proceedToCheckoutNewDeal: 'Proceed to checkout to see the new deal applied to your current order.',
    genericError: 'Something went wrong. Please try again.',
    offersDiscounts: 'Offers/Discounts',
    promocodeLocationNotAccepted: 'This location is not accepting this promo code.',
    promoCodeMembers: 'Members',
    getMore: 'get more!',
    promoCodeMembersOnly:
      'This promo code is for members only. Sign up now to enjoy this offer and other exclusive savings.',
    signUpNow: 'Sign up now',
    signIn: 'Sign In',
    promoCodeLivePoints: 'Promo code applied! Points have been added to your account.',
    promoCodeOfflinePoints:
      'Promo code applied! Points will be added to your account after you complete your purchase.',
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
    promoCodeUnavailableAtLocation: 'This Promo code is not available at this location.',
    promoCodeUpdated: 'Promo code has been updated.',
    or: 'OR',
    promoCodeName: 'Promo Code: {{name}}',
  },
  bagChanges: {
    proceedToCheckoutTextMessage:
      'One or more items listed above needs to be modified or removed before you can proceed.',
    unavailableItemsTextMessage: 'One or more items in your bag is no longer available:',
    unavailableDaypartItemMessage:
      'This product is only available during a specific period of time. Update your chosen time to order this product or choose another product.',
    priceChangesTextMessage: 'The price on one or more items in your bag has changed.',
  },
};
