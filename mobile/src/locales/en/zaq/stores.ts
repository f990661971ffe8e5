export const storesTexts = {
  locations: {
    outOfBounds: 'Out of bounds',
    outOfDeliveryRangeDescription:
      "It looks like your address isn't in our delivery area. Try entering  a new address above.",
    makeMyStore: 'Make My Store',
  },
  banner: {
    primary: 'Order ahead is currently disabled for this location.',
    whatsNew: 'What’s New',
    greetings: 'Hi, {{name}}!',
  },
  storeLocation: {
    locationDetails: {
      locationPromoInfoHeader: 'In bar experience',
      localTapList: {
        header: 'Local Tap list',
        tableHeader: 'Regular | Tall',
        calories: 'cal',
        availableSize: 'Available in {{size}} only',
        beerType: {
          domestic: 'Domestic',
          craft: 'Craft',
          imported: 'imported',
        },
      },
    },
    findLocation: {
      title: 'Find a Location',
      description: 'Share your location to find the Zaquintar nearest to you.',
    },
  },
  storesList: {
    distanceToStore: '{{distance}} mi',
    moreDistanceToStore: '{{distance}} mi',
  },
  onlineOrderingUnavailableModal: {
    locationSpecificOrderUnavailableMessage:
      'Online ordering is temporarily unavailable at this location. Please choose a different location or try calling your local sports bar to place an order.',
    globalOrderUnavailableMessage:
      'Online ordering is temporarily unavailable at all locations near you. Please try calling your local sports bar to place an order.',
  },
};
