export const accountTexts = {
  editCard: {
    save: 'Save',
    edit: 'Edit Credit Card',
  },
  account: {
    giftCardIsNotActive: 'This gift card is not active.',
    giftCardZeroBalance: "We couldn't save the card due to $0 balance.",
    saveCommonError: "We couldn't save the gift card. Please try again later.",
    giftCardAlreadySaved: 'This gift card is already saved to your account.',
    giftCardNicknameErr: 'Max length is 20 characters.',
    giftCardNumErr: 'Gift Card Number must be 16 digits. Please try again.',
    giftCardPinErr: 'PIN number must be 4-digits. Please try again.',
    newGiftCard: 'New Gift Card',
    giftCardNickname: 'Gift card nickname',
    giftCardNicknamePlaceholder: 'Enter Card Nickname',
    giftCardNumber: 'Gift card number',
    giftCardNumberPlaceholder: 'Enter 16-Digit Card Number',
    personalIdentificationNumber: 'PIN#',
    personalIdentificationNumberPlaceholder: 'Enter 4-Digit PIN',
    addCard: 'New Credit Card',
    addGiftCard: 'Add a Gift Card',
    makeDefault: 'Make Default',
    cardName: {
      label: 'Card Nickname (optional)',
    },
  },
  paymentMethods: {
    giftCardEditError: "We couldn't update the name on the gift card. Please try again later.",
    giftCardRemoveError: "We couldn't remove the gift card. Please try again later.",
    addNewCreditCard: 'Add New Credit Card',
    confirmationTitle: 'Remove Your {{card}}?',
    confirmationSubtitle: 'Are You Sure You Want to',
    confirmationYesButton: 'Yes',
    confirmationCancelButton: 'No',
    defaultNow: '{{card}} is now your default card.',
    creditCardRemoved: 'Credit card has been removed.',
    creditCards: 'Credit Cards',
    giftCards: 'Gift Cards',
    giftCardPrefix: 'Gift Card',
    giftCardRemoved: 'Gift card has been removed.',
    changesApplied: 'All changes applied.',
  },
  profile: {
    deleteAccount: {
      title: 'Delete Your Account?',
      disclaimer:
        'Your account and all your information will be permanently deleted, and you will not be able to retrieve your information both in the application and on the web.',
    },
    avatar: {
      uploadedAvatarMessage: 'Your information in the profile has been updated.',
      reachedAvatarSizeLimitMessage: 'The image you’re trying to upload exceeds the maximum size limit (20MB).',
    },
    form: {
      birthDate: {
        placeholder: 'Enter date of birth',
        incomplete: 'Date of Birth is incomplete',
        ageRestrictions: 'You must be 18 years old to join',
      },
      zipCode: {
        label: 'Zip Code',
      },
      emailInfoMessage:
        'Emails cannot be changed at this time. Please create a new account if you need to use a different email.',
    },
    changePassword: {
      subheader: 'You Are Going to',
    },
    emailSent: {
      title: 'Email Has Been Sent',
      subheader: 'Check Your Inbox',
      ctaText: 'Got It',
    },
  },
  settings: {
    pushNotifications: 'Push Notifications',
    rewardsAndPromotions: 'Rewards & Promotions',
    rewardsDescription:
      'Notifications about exclusive rewards, the latest deals, special discount days and new products.',
    turnOffOnPhone: {
      title: 'Turn Off Notifications on Your Phone, Too',
      description: 'Your phone still lets Nobix send you notifications. You can stop them in Settings.',
    },
  },
  updateProfilePrompts: {
    termsAndConditionsAgree: {
      description:
        'By tapping Agree, I accept the Nobix <Link1>Terms of Use</Link1>, <Link2>Privacy Policy</Link2>, <Link3>Financial Incentive (CA-only)</Link3> and <Link4>Loyalty Disclosure (CO-only).</Link4> I confirm that the information I provide is my own and agree to receive marketing emails from NOBIX®.',
    },
  },
};
