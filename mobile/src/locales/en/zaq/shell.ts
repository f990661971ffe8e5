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
      scanReceipt: 'Scan QR code',
      offerDetails: 'Offer Details',
      teams: '{{type}} Teams',
    },
    subheader: {
      delivery: 'Delivery',
      pickup: 'Pickup',
    },
  },
  components: {
    priceCaloriesString: {
      withCount: '{{count}} cal',
      withCount_other: '{{count}} cal',
    },
  },
  exploreMore: {
    title: 'What’s on Tap',
    subTitle: 'At your local sports bar',
    description: 'See which beers are on draft near you.',
    findMyStoreButton: 'Find My Store',
    viewTapListButton: 'View Tap List',
  },
};
