export const shellTexts = {
  components: {
    errorScreen: {
      tryAgain: 'Refresh',
    },
    priceCaloriesString: {
      withCount: '{{count}} cal',
      withCount_other: '{{count}} cal',
      withRange: '{{min}}-{{max}} cal',
    },
    teacherBanner: {
      title: 'I’m a Teacher',
      subtitle: 'Get exclusive teacher perks from NOBIX',
      verify: 'Verify You Are a Teacher',
      verified: 'Verified',
    },
    submitErrorModal: {
      gotItCTA: 'Got It',
    },
  },
  common: {
    startOrder: 'Start an Order',
    letsGo: 'Let’s Go',
    modify: 'Customize',
  },
  toast: {
    giftCardAdded: 'Your gift card has been added.',
    cardAdded: 'Your card has been added.',
    nameCardAdded: '{{name}} has been added.',
    addToBag: '{{itemName}} has been added to your bag.',
    customerInfoUpdated: 'Your information in the profile has been updated.',
    cannotSaveThisCard: "We couldn't save this card.",
    tryAgainLater: 'Please, try again later.',
    editGiftCard: 'Nickname of your gift card has been changed.',
    changesApplied: 'All changes applied.',
    addMultipleToBag: 'Items have been added to your bag.',
    deliveryAddressConfirmed: 'Delivery address confirmed.',
  },
  supportInfo: {
    navTitle: 'Support',
    faq: 'FAQ & Contact Us',
    feedback: 'Order Ahead Feedback',
  },
  more: {
    giftCards: 'Send a Gift Card',
    support: 'Support',
    greetingWord: 'Hi',
  },
  legalInfo: {
    doNotSellMyInfo: 'Do Not Sell My Info',
    caTransparencyInSupplyChainAct: 'CA Transparency in Supply Chains Act',
    termsOfUse: 'Terms of Use',
  },
  navigation: {
    timeSlotsBanned: 'Online ordering is temporarily unavailable at this location.',
    header: {
      payWithAGiftCard: 'Pay with a Gift Card',
      defaultButtonTitle: 'Order Pick Up',
      selectLocation: 'Select Location',
      chooseCondiments: 'Choose Condiments',
      modify: 'Customize',
      redeemDeal: 'Select Your Item',
      reloadGiftCard: 'Reload Gift Card',
      pickupLocation: 'Select Restaurant for Pick Up',
      deliveryLocation: 'Enter Delivery Address',
    },
    delivery: {
      deliveryCTA: 'Order Delivery',
    },
    badge: {
      moreThan9: '9+',
    },
  },
  forceAppUpdate: {
    header: 'App Update Available',
    body: "An updated version of our app is available now. Don't miss out on the new features!",
    button: 'Update Now',
  },
};
