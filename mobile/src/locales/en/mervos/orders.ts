export const ordersTexts = {
  orders: {
    title: 'Your Orders',
    emptyOrdersSubtitle: "You haven't placed any orders yet.",
    orderHelp: 'Reach out to us anytime for help with your order.',
    selectDifferentLocationText:
      'Online ordering is unavailable at the selected location. Select a different location to reorder these products.',
    actions: {
      oneClickCheckout: 'Reorder',
    },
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
