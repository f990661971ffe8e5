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
    },
  },
  catering: {
    navTitle: 'Catering',
  },
  form: {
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
};
