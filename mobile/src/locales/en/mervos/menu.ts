export const menuTexts = {
  menu: {
    recentOrders: 'Recent Orders',
    productDetails: {
      modify: 'Modify {{productKind}}',
    },
  },
  saved: {
    addToSaved: 'Add to Saved',
  },
};
