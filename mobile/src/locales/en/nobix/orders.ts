export const ordersTexts = {
  checkInDrawer: {
    storeDetailsHeader: 'Pick Up Store Details',
    distance: '{{distanceToStore}} away',
    stallInvalidError: 'You have entered an invalid stall number. Please enter a valid one.',
    checkinInProgress: 'Check-in is in progress',
    inRangeOfPickUpStore: {
      title: 'Check In',
      header: 'My {{option}} Number',
      STALL: 'Stall',
      MOBILEEXPRESS: 'Zevevi Zazevev',
      findStallNumber: 'Find {{option}} Number',
      insidePickup: 'Inside Pickup?',
      ctaText: 'Confirm {{option}} Number',
    },
    stallNumberInfo: {
      header: 'Find {{option}} Number',
      message: {
        STALL: 'You can find your stall number on the bottom corner of the digital menu screen.',
        MOBILEEXPRESS: 'You can find your number on the sign in the designated Zevevi Zazevev area.',
      },
      ctaText: 'Got It',
    },
    insidePickupInfo: {
      header: 'Inside Pickup?',
      message: 'Give the Crew Member your name at the counter and they will deliver your order.',
      ctaText: 'Got It',
    },
    outOfRange: {
      header: 'Almost There!',
      message: 'Seems like you are too far. Please drive to your selected NOBIX® and then open the app to check-in.',
      ctaText: 'Got It',
    },
    inRange: {
      header: 'Whoops!',
      message:
        'Looks like you’re at the wrong location. Please drive to your selected NOBIX® and then open the app to check-in.',
      ctaText: 'Got It',
    },
    noLocationPermissions: {
      subheader: 'We’re Excited',
      header: 'For Your Order!',
      message: 'Please share your precise location to continue with check in.',
      ctaText: 'Continue',
    },
    positionUnknown: {
      header: 'We Can’t Find You',
      message: 'We don’t know where you are right now. Try again, or check in with the red button on the menu board.',
      ctaText: 'Try Again',
      withoutPosition: 'Use the Red Button',
    },
    pickUpInstructionsChanged: {
      header: 'Pick Up',
      message: 'Your pick up instructions have changed.',
      ctaText: 'Got It',
    },
    locationSettingsAlert: {
      title: "Allow 'Nobix' to access your location?",
      description: 'We need your precise location so you can check in when you arrive.',
    },
    connectionError: {
      upperHeader: 'Oh no...',
      header: 'Connection issues',
      message:
        'We are having trouble connecting you. You can press the red button on the menu board to complete check in.',
      ctaText: 'Got It',
    },
    stallUnavailableError: {
      upperHeader: 'Oh no...',
      header: 'This Stall Is Currently Unavailable',
      message: 'Please try again later or select another stall.',
      ctaText: 'Got It',
    },
    orderEnded: {
      cancelled: 'This order has been canceled.',
      fulfilled: 'This order has already been picked up.',
    },
    orderReady: {
      header: 'Order status',
      message: 'You’re all set! Our team member will arrive to you shortly.',
      ctaText: 'Got It',
    },
    multipleOrdersCheckIn: {
      weSeeYouPlaced: 'We see you’ve placed',
      multipleOrders: 'Multiple Orders!',
      locateRedButton:
        'Locate the red button on the menu board and let the NOBIX® employee know about your other orders, so you can receive them all at once.',
    },
  },
  orders: {
    more: 'Show More',
    past: 'Past',
    viewAllTotalProducts: 'View All ({{totalProducts}})',
    itemsAreUnavailable: 'Some items are unavailable',
    title: 'Orders',
    error: 'Error',
    errorMessage: 'Something Went Wrong',
    emptyOrdersTitle: 'There’re No Orders Here',
    signedInEmptyOrdersSubtitle: 'You haven’t placed any orders yet. Start an order to begin your order history.',
    emptyOrdersSubtitle:
      'Sign up or sign in to your account to checkout, view order history, quickly reorder from it, or receive rewards.',
    orderCanceled: 'Order canceled',
    trackUrOrder: 'Track Your Order',
    orderDetails: {
      downloadReceipt: 'Download Receipt',
      getDirections: 'Get Directions',
      cancelOrder: 'Cancel Order',
      checkIn: 'Check In',
      changePickUpOption: 'Change Pick Up Option',
      cancelOrderUntil: 'You can cancel your order until {{time}}',
      paymentWithCard: '****{{card}}',
      orderWillBeReady: 'Your estimated pick up time',
      paidWith: 'Paid With',
      placedOn: 'placed on',
      orderSummary: 'Order Summary',
      pickupInstructions: 'Pick Up Instructions',
      pickupInstructionsList: {
        arrive: 'Arrive at your selected NOBIX®.',
        park: 'Park in any stall.',
        checkIn: 'Tap Check-In and enter your stall number.',
        locateButton: 'Locate the red button on the menu board and give your name to the NOBIX employee.',
        checkedIn: 'Our crew member will arrive with your order.',
      },
      completedOrder: 'Completed Order',
      stallNumber: 'Stall #{{stallNumber}}',
    },
    checkin: {
      success: 'You successfully checked in.',
    },
    actions: {
      oneClickCheckout: 'Reorder',
    },
  },
  cancelOrder: {
    confirmationTitle: 'Cancel Your Current Order?',
    confirmationSubtitle: 'Are You Sure You Want to',
    confirmationDescription: "This action can't be undone.",
    confirmationYesButton: 'Yes',
    confirmationCancelButton: 'No',
  },
  CancelOrderConfirmation: {
    confirmationTitle: 'Canceled',
    confirmationSubtitle: 'Your order has been successfully',
    confirmationDescription:
      "We'll issue a refund for your purchase shortly, which may take up to 7 business days to appear on your account.",
    gotIt: 'Got it',
  },
  pickUpOptions: {
    PatioPickUp: {
      instructions: {
        1: 'Arrive at your selected NOBIX®.',
        2: 'Walk up to the patio.',
        3: 'Press the red button and give your name to our crew member.',
      },
    },
    driveThruPickup: {
      instructions: {
        1: 'Arrive at your selected NOBIX®.',
        2: 'Pull your car up to the drive-thru.',
        3: 'Let our crew member know about your order.',
      },
    },
    mobileExpressPickUp: {
      instructions: {
        1: 'Arrive at your selected NOBIX®.',
        2: 'Park in the Zevevi Zazevev area.',
        3: 'Tap Check-In and enter the number on your sign.',
      },
    },
  },
};
