export const ordersTexts = {
  orders: {
    emptyOrdersSubtitle:
      'To view your completed orders, reorder quickly, or earn rewards, sign up or sign in to your account',
    emptyOrdersTitle: 'NO RECENT ORDERS',
    signedInEmptyOrdersSubtitle: " You haven’t placed any orders in the last 90 days. Let's change that!",
    orderConfirmation: 'Order Confirmation',
    completed: 'Completed',
    canceled: 'Canceled',
    past: 'Past 90 Days',
    selectDifferentLocationText: 'Select a location to reorder these products',
    order: 'Order',
    orderDetails: {
      signUpDescription: 'Sign up and earn points on future orders',
      signUpDescriptionZeroSubtotal: 'Sign up and start earning points with your next order',
      signUpNow: 'Sign up now',
      joinToday: 'Join Today',
      orderWillBeReady: 'Your Estimated Pickup Time',
      rewardsDescription: "You could have earned at least {{points}} points as a Torchin' Rewards Member",
      pickupInstructionsList: {
        proceedToCounter: 'Proceed to the takeout counter or pickup rack',
        tellTheTeam: 'Tell the team member your name',
      },
      confirmation: 'confirmation',
    },
    categories: {
      received: 'Current',
      completed: 'Past 90 Days',
    },
  },
};
