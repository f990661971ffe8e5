export const shellTexts = {
  navigation: {
    timeSlotsBanned:
      'Online ordering is temporarily unavailable at this location. Please try calling your local store at',
    timeSlotsBannedMissingPhone: 'Online ordering is temporarily unavailable at this location. Please ',
    or: ' or ',
    selectDifferentStore: 'select a different location',
    header: {
      rewardsRoster: 'Rewards roster',
      defaultButtonTitle: 'Pickup',
      pickup: '{{location}}',
      delivery: '{{location}}',
      pickupRich: 'PICKUP: <b>{{location}}</b>',
      deliveryRich: 'DELIVERY: <b>{{location}}</b>',
      scanReceipt: 'Scan QR code',
      yourRewards: 'Your rewards',
      rewardDetails: 'Reward Details',
      offerDetails: 'Offer Details',
      teams: '{{type}} Teams',
      closed: '(CLOSED)',
      redeemDeal: 'Redeem Deal',
    },
    subheader: {
      delivery: 'Delivery',
      pickup: 'Pickup',
    },
    delivery: {
      deliveryCTA: 'Delivery',
    },
  },
  components: {
    priceCaloriesString: {
      withCount: '{{count}} cal',
      withCount_other: '{{count}} cal',
    },
  },
  exploreMore: {
    navTitle: 'Explore More',
    title: 'What’s on Tap',
    subTitle: 'At your local sports bar',
    description: 'See which beers are on draft near you.',
    findMyStoreButton: 'Find My Store',
    viewTapListButton: 'View Tap List',
    viewDetails: 'View details',
  },
  toast: {
    cantSelectMoreMods: 'Max number for {{groupName}} is {{limit}}.',
    cardAdded: 'Card added',
    updateUnavailableItem: 'Unavailable items have been modified.',
  },
  common: {
    welcome: 'Welcome, {{name}}.',
  },
};
