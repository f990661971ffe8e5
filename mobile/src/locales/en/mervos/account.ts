export const accountTexts = {
  account: {
    dealsInfo: 'Explore and view your exclusive deals tailored just for you.',
  },
  paymentMethods: {
    confirmationTitle: 'Remove card?',
    confirmationSubtitle: 'Are you sure you want to',
    confirmationDescription: 'Are you sure you want to delete this payment method?',
    confirmationYesButton: 'Yes, Delete',
    confirmationCancelButton: 'No, Leave it',
  },
};
