export const accountTexts = {
  account: {
    newPaymentMethod: 'New payment method',
    makeDefault: 'Make default',
    favoriteLocations: 'Favorite Locations',
  },
  paymentMethods: {
    confirmationSubtitle: 'Are you sure you want to',
    confirmationTitle: 'Delete this payment method?',
    confirmationDescription: "This action can't be undone.",
    confirmationCancelButton: 'No, Keep',
    confirmationYesButton: 'Yes, Delete',
  },
  myTeams: {
    title: 'My Teams',
    cardTitle: 'Tell us your team for 50 points',
    cardDescription: "Add teams, get points. It's that easy",
    addTeams: 'Add Teams',
    save: 'Save',
    cancel: 'Cancel',
    remove: 'Remove',
  },
};
