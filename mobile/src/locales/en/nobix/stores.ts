export const storesTexts = {
  farAwayDrawer: {
    distance: '{{distance}} mi away',
    weFoundCloserLocation: 'We found a closer location, would you like to change to that one instead?',
    farAway: 'Far Away!',
    looksLike: "Looks Like You're",
    selectedLocation: 'Selected Location',
    keep: 'Keep',
    change: 'Change',
  },
  delivery: {
    confirmAddress: 'Confirm Your Address',
    confirmAddressSubtext: 'We’ll find the closest store that can deliver to you.',
    confirmAddressButton: "Let's Go!",
  },
  storeLocation: {
    useMyLocationButtonTitle: 'Use My Location',
    considerMovingTitle: 'No Stores Found',
    considerMovingDescription: 'Uh oh! We can’t find any stores. Enter a different city or zip code.',
    noRestaurantsFoundTitle: 'No Stores Found',
    noRestaurantsFoundDescription: 'Looks like we can’t find any stores. Let’s find some from your location!',
    locationDetails: {
      startPickupOrder: 'Start an Order',
      open24Hours: 'Open 24H',
      milesLeftToStoreId: '{{ miles }}  •  Location ID: {{ storeId }}',
    },
  },
  storesList: {
    store24h: 'Open 24H',
    openedStore: 'Open Now',
    distanceToStore: '{{distance}} mi',
  },
  locations: {
    noAddressFound: 'No suggestions found',
    searchFocusedPlaceholder: 'Search city, state or zip code',
    locationSelected: 'Location has been selected.',
    pickupLocationChanged: 'Store has been selected.',
    storeInfo: 'Store Info',
    enterDeliveryAddress: 'Enter Delivery Address',
    headUp: 'Heads Up!',
    justA: 'Just a',
    deliveryAvailable: 'Delivery Available in Selected Regions',
    deliveryFeesMayApply: 'Delivery fees may apply.',
    switchToPickup: 'Switch to Pick Up',
    switchToDelivery: 'Switch to Delivery',
    outOfBounds: 'Out of Bounds',
    outOfDeliveryRangeDescription:
      'It looks like your address isn’t in our delivery area. Try entering a new address above or switch to pick up.',
    pickupInstead: 'Pick Up Instead',
    expandingSoon:
      'If delivery isn’t in your region yet, hang tight-we’re expanding soon! You can still place an order for pickup.',
    invalidDeliveryAddress: 'Invalid delivery address.',
  },
};
