export const menuTexts = {
  menu: {
    recentOrders: 'Recent Orders',
    productDetails: {
      caloriesWithCount: '{{count}} cal',
      productIsTemporarilyUnavailable: 'Item is temporarily unavailable',
      atThisLocation: 'at this location.',
      productSizeTemporarilyUnavailable: 'This size is temporarily unavailable.',
      chooseDifferentSize: 'Please choose a different size.',
      modify: 'Modify {{productKind}}',
      selectLocationToReorder: 'Select a location to reorder these products.',
    },
    legalTermsAndConditions: 'Legal Terms and Conditions',
  },
  saved: {
    addToSaved: 'Add to Saved',
  },
  favorite: {
    addToFavoriteDisclaimer:
      "Sign in to your Mervo's account to save favorite items for faster and easier ordering (plus access other fun perks like deals and order history).",
  },
};
