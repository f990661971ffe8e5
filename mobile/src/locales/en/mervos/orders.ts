export const ordersTexts = {
  orders: {
    title: 'Your Orders',
    emptyOrdersSubtitle: "You haven't placed any orders yet.",
    more: 'more',
    orderPlaced: 'Order Placed',
    showMore: 'Show More',
    showLess: 'Show Less',
    viewAllDetails: 'View All Details',
    orderHelp: 'Reach out to us anytime for help with your order.',
    moreItems: 'More Items',
    selectLocationText: 'Select a location to reorder these products',
    selectDifferentLocationText:
      'Online ordering is unavailable at the selected location. Select a different location to reorder these products.',
    actions: {
      oneClickCheckout: 'Reorder',
      selectADifferentLocation: 'Select a different location',
    },
    orderDetails: {
      paymentWithCard: 'Credit Card ****{{card}}',
      paymentWithApplePay: 'ApplePay',
      paymentWithGooglePay: 'GooglePay',
      dealApplied: 'Deal applied',
      limitedTime: 'Limited time only',
      orderPlaced: '{{date}} at {{time}}',
      id: 'Order: #{{id}}',
      oneLastStep: 'One last step',
      joinNowDescription: "Join Mervo's Rewards and get 25% off your next order. Terms Apply.",
    },
    nMoreItems: '{{numberOfMoreItems}} more items',
  },
  pickUpOptions: {
    driveThruPickup: {
      instructions: {
        1: "Arrive at your selected Mervo's.",
        2: 'Pull your car up to our drive-thru area.',
        3: 'Let our crew member know about your order.',
      },
    },
    carryOutPickUp: {
      instructions: {
        1: "Arrive at your selected Mervo's.",
        2: 'Walk inside up to the front counter.',
        3: 'Let our crew team member know about your order.',
      },
    },
  },
};
