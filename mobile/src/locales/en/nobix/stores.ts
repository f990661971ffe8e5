export const storesTexts = {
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
    distanceToStore: '{{distance}} mi',
  },
  locations: {
    noAddressFound: 'No suggestions found',
    searchFocusedPlaceholder: 'Search city, state or zip code',
    locationSelected: 'Location has been selected.',
    pickupLocationChanged: 'Store has been selected.',
    enterDeliveryAddress: 'Enter Delivery Address',
    headUp: 'Heads Up!',
    justA: 'Just a',
    deliveryAvailable: 'Delivery Available in Selected Regions',
    deliveryFeesMayApply: 'Delivery fees may apply.',
    switchToPickup: 'Switch to Pick Up',
    switchToDelivery: 'Switch to Delivery',
    pickupInstead: 'Pick Up Instead',
    expandingSoon:
      'If delivery isn’t in your region yet, hang tight-we’re expanding soon! You can still place an order for pickup.',
  },
};
