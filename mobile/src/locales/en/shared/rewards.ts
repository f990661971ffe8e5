export const rewardsTexts = {
  rewards: {
    navTitle: 'Rewards',
    error: 'Error',
    errorMessage: 'Something went wrong',
  },
  deals: {
    viewDeal: 'View Deal',
    selectLocation: { viewDeals: 'View Deals', noDeals: 'No Deals available for this store' },
    onlineOrderingNotAvailable: 'Online ordering not available at this location',
    dealRedemptionNotAvailable: 'Deal redemption is not available at this location.',
  },
};
