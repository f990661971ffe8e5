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
    expired: 'Expired:',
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
  updateProfilePrompts: {
    termsAndConditionsAgree: {
      header: 'Welcome back',
      description:
        'By tapping Agree, I accept the Zaquintar <Link1>Terms of Use</Link1>, <Link2>Privacy Policy</Link2>, <Link3>Financial Incentive (CA-only)</Link3> and <Link4>Loyalty Disclosure (CO-only).</Link4> I confirm that the information I provide is my own and agree to receive marketing emails from Zaquintar.',
      button: 'Agree',
    },
    namesForm: {
      header: 'We would like to know you better',
      description:
        'To enhance your service experience, please provide your name so our team can recognize you for digital orders.',
      button: 'Submit',
      link: 'Not Now',
    },
    phoneForm: {
      header: 'Secure your account',
      description:
        'To enhance your service experience, please provide your mobile number. This ensures account security and allows you to receive order notifications.',
      hint: 'Enter a valid mobile number that can accept SMS messages. This will be used for two-factor authentication.',
      button: 'Verify',
      editPhone: 'Edit Mobile Number',
    },
  },
  accountThankYouModal: {
    header: 'Thank you',
    description: 'We appreciate you for sharing your information with us.',
    button: 'Continue',
  },
};
