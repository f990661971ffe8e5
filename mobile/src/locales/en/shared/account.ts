export const accountTexts = {
  auth: {
    errorNoBrowserAppInstalled:
      'Sorry, we have not found browser application on your device and can not proceed with your request',
    errorEmailAlreadyExist:
      'Oops! This email is already in use. Please use a different email or choose an alternative sign in method.',
  },
  account: {
    profileAndSettings: 'Profile & Settings',
    profileAndSettingsInfo: 'Update your personal information, payment methods, account preferences, and more.',
    orderHistory: 'Order History',
    orderHistoryInfo: 'Track and revisit all your previous orders.',
    deals: 'Deals',
    rewards: 'Rewards',
    dealsInfo: 'Explore and view your exclusive offers, rewards, and deals tailored just for you.',
    myAccount: 'My Account',
    notification: 'Notifications',
    notificationInfo: 'View your notifications and update your communication preferences.',
    accountWelcome: 'Welcome to your account dashboard, the key to personalizing your {{brand}} experience.',
    accountInfo: 'Manage your profile, track favorites, and unlock your personal rewards with ease.',
    favorites: 'Favorites',
    favoriteInfo: 'Easily access all your favorite menu items, locations, orders, and more.',
    logoutTitle: 'Sign Out',
    myTeams: 'My Teams',
    teamsInfo: 'Add teams, get points. It’s that easy.',
    verify: 'Verify',
    addCard: 'Add card',
    favoriteLocations: 'Favorite Locations',
    favoriteMenuItems: 'Favorite Menu Items',
    newPaymentMethod: 'New payment method',
    verifySentToNumber: "We've sent an SMS to: (***) ***-{{lastFourDigitsOfPhoneNumber}}",
    cardName: {
      label: 'Card name',
      validation: {
        maxLength: 'Max length is 20 characters.',
        alpha: 'Sorry, special characters and numbers are not allowed in Card Nickname.',
      },
    },
    cardholderFirstName: {
      label: "Cardholder's First Name",
      placeholder: "Enter Cardholder's First Name",
      validation: {
        maxLength: 'Max length is 70 characters',
        incomplete: "Cardholder's First Name is incomplete",
      },
    },
    cardholderLastName: {
      label: "Cardholder's Last Name",
      placeholder: "Enter Cardholder's Last Name",
      validation: {
        incomplete: "Cardholder's Last Name is incomplete",
      },
    },
  },
  profile: {
    title: 'Profile & Settings',
    accountHeader: 'Account Info',
    save: 'Save',
    phoneNumberValidationMessage: 'This mobile number is already in use. Please enter a different mobile number.',
    form: {
      firstName: 'First Name',
      lastName: 'Last Name',
      phoneNumber: 'Phone number',
      email: 'Email',
      changePassword: 'Change password',
      birthDate: {
        label: 'Date of Birth',
        placeholder: '',
      },
    },
    avatar: {
      change: 'Change Avatar',
      upload: 'Upload from Photo Library',
      takePhoto: 'Take a New Photo',
      remove: 'Remove Picture',
      areYouSure: 'Are You Sure You Want to',
      removePrompt: 'Remove Your Image?',
    },
    changePassword: {
      title: 'Change your password',
      errorMessage: 'There was an error while trying to complete this action. Please try again.',
      emailMeTheLink: 'Email Me the Link',
      tryAgain: 'Try again',
    },
    emailSent: {
      title: 'Email Sent',
      description: 'Please refer to the email for further instructions.',
      ctaText: 'Ok',
    },
  },
  deleteAccount: {
    deleteAccount: 'Delete Account',
  },
  paymentMethods: {
    title: 'Payment Methods',
    expiresAt: 'Expires:',
    default: 'default',
    makeDefault: 'Make default',
    creditCards: 'Credit cards',
    giftCards: 'Gift cards',
    addNewGiftCard: 'Add new gift card',
    creditCardRemoved: 'Credit card removed',
    addNewCreditCard: 'Add new credit card',
    walletLimitReached: 'We were unable to add this card to your wallet. Limit for the day has been reached',
    cardName: {
      visa: 'VISA',
      master: 'MASTERCARD',
      mastercard: 'MASTERCARD',
      amex: 'AMEX',
      americanexpress: 'AMEX',
      discover: 'DISCOVER',
    },
  },
  settings: {
    messages: 'Messages',
    promotions: 'Promotions',
    promotionsDescription: 'Announcements, special offers, and new feature updates.',
    email: 'Email',
  },
  authCTA: {
    alreadyHaveAccount: 'Already have an account?',
  },
  mfaCode: {
    form: {
      otpCode: {
        label: '6 Digit Code',
        placeholder: 'Enter the 6-digit code',
        validation: {
          incomplete: 'OTP Code is incomplete.',
        },
      },
    },
  },
};
