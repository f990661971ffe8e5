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
    viewDetails: 'View details',
  },
  toast: {
    cantSelectMoreMods: 'Max number for {{groupName}} is {{limit}}.',
    cardAdded: 'Card added',
  },
};
