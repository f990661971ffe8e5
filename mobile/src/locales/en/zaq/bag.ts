export const bagTexts = {
  bag: {
    emptyBagTitle: 'Your Bag is Empty',
    emptyBagSubtitle:
      'Are you hungry? Start an order to add items to your bag. Also you can sign up or sign in to get rewards for that!',
    signedInEmptyBagSubtitle:
      'Are you hungry? We can help with that. Start an order and earn points that you can redeem for rewards.',
    promoCodeAppliedTitle: 'Promo Code',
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
    greatNews: 'GREAT NEWS!',
    proceedToCheckoutNewDeal: 'Proceed to checkout to see the new deal applied to your current order.',
    genericError: 'Something went wrong. Please try again.',
    promoCodeIsApplied: '{{code}} applied',
    dealAdded: '{{name}} was added to your bag.',
    offersDiscounts: 'Offers/Discounts',
    promoCodeMembers: 'Members',
    getMore: 'get more!',
    promoCodeMembersOnly:
      'This promo code is for members only. Sign up now to enjoy this offer and other exclusive savings.',
    signUpNow: 'Sign up now',
    signIn: 'Sign In',
    promoCodeLivePoints: 'Promo code applied! Points have been added to your account.',
    promoCodeOfflinePoints:
      'Promo code applied! Points will be added to your account after you complete your purchase.',
  },
};
