export const storesTexts = {
  storesList: {
    StoreCloseBannerText: 'Selected time is no longer available.',
    distanceToStore: '{{distance}} mi',
    moreDistanceToStore: '{{distance}} mi',
  },
  storeDelivery: {
    delivery: 'Delivery',
    alert: {
      title: 'Heading to delivery',
      subTitle:
        'Delivery orders are fulfilled by DoorDash. Any items currently in your bag will need to be re-added. Menu item availability, pricing and promotions may vary. Mervo’s Rewards offers are not redeemable on delivery orders. Do you wish to continue?',
      noThanksBtn: 'No, Thanks',
      continueBtn: 'Continue',
    },
  },
  locations: {
    orderDelivery: 'Order Delivery',
    orderPickup: 'Order Pickup',
    startDeliveryOrder: 'Start a Delivery Order',
    startPickupOrder: 'Start a Pickup Order',
  },
};
