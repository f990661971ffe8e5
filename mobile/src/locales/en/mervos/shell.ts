export const shellTexts = {
  navigation: {
    timeSlotsBanned:
      "Online ordering is temporarily unavailable at this location. Please try calling your local Mervo's at",
    header: {
      defaultButtonTitle: 'Start An Order',
    },
    timeSlotsBannedMissingPhone: 'Online ordering is temporarily unavailable at this location',
  },
  catering: {
    navTitle: 'Catering',
  },
  toast: {
    activateOfferSuccess: 'Offer is now active.',
    activateOfferFailure: "We couldn't activate this offer. Please try again.",
    genericRewardsError: 'An error occurred. Please try again.',
    refundPendingMessage: 'Refund is pending.',
    genericCustomerError: 'We are experiencing technical difficulties. Please try again later.',
  },
  promotionBanner: {
    signUpNow: 'Sign up now',
  },
};
