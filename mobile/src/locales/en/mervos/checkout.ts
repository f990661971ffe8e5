export const checkoutTexts = {
  checkout: {
    maxOrderAmountError:
      'Online orders over ${{maxAmount}} cannot  be placed. Please, call the restaurant to fulfill your order \n {{phoneNumber}}',
    policyAgreement:
      'By tapping the "PAY" button, you authorize the Mervo’s location listed to charge your credit card for the full amount and you agree to Mervo’s',
    newCard: 'Pay with new card',
    posFailed:
      'Uh Oh! The Order Failed. We’re sorry, there was a problem submitting your order. Any pending charge on your card will be automatically voided within 7 business days. We’d be happy to serve you at our restaurant or you may try resubmitting your online order in 10 minutes.',
    privacyPolicyNotify: 'You’ll receive automated text messages from us for this order only. Please visit our ',
    pickupOptions: 'Pickup Info',
    timeValidation: {
      toastErrorMessage: 'Selected time is no longer available',
    },
  },
};
