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
    expired: 'Expired:',
  },
  updateProfilePrompts: {
    termsAndConditionsAgree: {
      header: 'Welcome back',
      description:
        "By tapping Agree, I accept the Mervo's <Link1>Terms of Use</Link1>, <Link2>Privacy Policy</Link2>, <Link3>Financial Incentive (CA-only)</Link3> and <Link4>Loyalty Disclosure (CO-only).</Link4> I confirm that the information I provide is my own and agree to receive marketing emails from Mervo's.",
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
