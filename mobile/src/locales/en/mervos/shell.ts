export const shellTexts = {
  navigation: {
    timeSlotsBanned:
      'Online ordering is temporarily unavailable at this location. Please try calling your local sports bar at',
    header: {
      locationDetails: 'Location Details',
      defaultButtonTitle: 'Start An Order',
      redeemDeal: 'Redeem Deal',
      pickupRich: 'PICKUP: <b>{{location}}</b>',
      deliveryRich: 'DELIVERY: <b>{{location}}</b>',
      closed: '(CLOSED)',
      rewardDetails: 'Reward Details',
    },
    delivery: {
      deliveryCTA: 'Delivery',
    },
    timeSlotsBannedMissingPhone: 'Online ordering is temporarily unavailable at this location',
  },
  catering: {
    navTitle: 'Catering',
  },
  toast: {
    activateOfferSuccess: 'Offer is now active.',
    activateOfferFailure: "We couldn't activate this offer. Please try again.",
    genericRewardsError: 'An error occurred. Please try again.',
    refundPendingMessage: 'Refund is pending.',
    errorLoadingDiscounts: "We couldn't load your discounts. Please try again.",
    genericCustomerError: 'We are experiencing technical difficulties. Please try again later.',
    updateUnavailableItem: 'Unavailable items have been modified.',
  },
  form: {
    optional: 'Optional',
    required: 'Required',
  },
  promotionBanner: {
    signUpNow: 'Sign up now',
  },
  exploreMore: {
    navTitle: 'Explore More',
    viewDetails: 'View details',
  },
  home: {
    startAnOrder: 'Start an Order',
    orderNow: 'Order Now',
    addMoreItems: 'Add More Items',
  },
  common: {
    pleaseWait: 'Please Wait',
    welcome: 'Welcome, {{name}}.',
  },
};
