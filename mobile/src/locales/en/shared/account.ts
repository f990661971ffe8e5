export const accountTexts = {
  auth: {
    errorNoBrowserAppInstalled:
      'Sorry, we have not found browser application on your device and can not proceed with your request',
    windowBlocked: {
      title: 'Go on to the sign-in page?',
      message: 'Your browser has blocked it. If “Continue” doesn’t open it either, allow pop-ups for this site.',
    },
    unconfirmed: {
      title: 'Your order has not been placed',
      message: 'We can’t confirm your sign-in at the moment. Please try again, or sign out and order as a guest.',
    },
    sessionEnded: {
      title: 'You have been signed out',
      message:
        'Sign in again to go on with your order as it was. Otherwise its time, pickup or delivery details, tip and discounts are reset.',
      messageWithoutOrder: 'Sign in again, or go on as a guest.',
      allowPopUps: 'If “Continue” doesn’t open the sign-in page, allow pop-ups for this site.',
      resetTitle: 'Please check your order',
      resetMessage: 'Its time, pickup or delivery details, tip and discounts may have been reset.',
      giftCardRemoved: 'Please add your gift card to this order again.',
    },
    errorEmailAlreadyExist:
      'Oops! This email is already in use. Please use a different email or choose an alternative sign in method.',
  },
  account: {
    profileUnread: {
      title: 'We couldn’t load your profile',
      message: 'You are signed in, but we don’t have your name, number and preferences yet.',
      later: 'Not now',
    },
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
    favoriteLocationInfo: 'Keep your favorite locations close at hand and start an order in a tap.',
    notificationBanner:
      'Stay updated with messages from us and customize your communication preferences to interact with us the way you like.',
    title: 'Account',
    profile: 'Profile',
    paymentMethods: 'Payment Methods',
    favorites: 'Favorites',
    locations: 'Locations',
    menuItems: 'Menu Items',
    manageAll: 'Manage All',
    favoriteInfo: 'Easily access all your favorite menu items, locations, orders, and more.',
    favoriteBanner: 'Find all your favorites in one place and order them again in a few taps. ',
    favoriteMenuItemsBanner: 'Access all your favorite menu items, so you can order them any time those cravings hit.',
    logoutTitle: 'Sign Out',
    deliveryAddresses: 'Delivery Addresses',
    myTeams: 'My Teams',
    teamsInfo: 'Add teams, get points. It’s that easy.',
    verify: 'Verify',
    addCard: 'Add card',
    favoriteLocations: 'Favorite Locations',
    favoriteMenuItems: 'Favorite Menu Items',
    newPaymentMethod: 'New payment method',
    verifySentToNumber: "We've sent an SMS to: (***)\u00a0***-{{lastFourDigitsOfPhoneNumber}}",
    cardName: {
      label: 'Card name',
      placeholder: 'Enter Card Nickname',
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
        alpha: "Sorry, special characters and numbers are not allowed in Cardholder's First Name.",
        incomplete: "Cardholder's First Name is incomplete",
      },
    },
    cardholderLastName: {
      label: "Cardholder's Last Name",
      placeholder: "Enter Cardholder's Last Name",
      validation: {
        maxLength: 'Max length is 70 characters',
        alpha: "Sorry, special characters and numbers are not allowed in Cardholder's Last Name.",
        incomplete: "Cardholder's Last Name is incomplete",
      },
    },
  },
  profile: {
    title: 'Profile & Settings',
    accountHeader: 'Account Info',
    cancel: 'Cancel',
    save: 'Save',
    nameMissing: 'Your profile needs your full name before this change can be saved.',
    phoneNumberValidationMessage: 'This mobile number is already in use. Please enter a different mobile number.',
    updateInfoMessage:
      'Update your personal information, payment methods, and account preferences to keep your experience tailored to you.',
    logoutTitle: 'Sign Out',
    form: {
      firstName: 'First Name',
      lastName: 'Last Name',
      phoneNumber: 'Phone number',
      email: 'Email',
      changePassword: 'Change password',
      birthDate: {
        label: 'Date of Birth',
        placeholder: '',
        validation: {
          invalid: 'Please enter a valid date of birth',
        },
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
      description:
        'We will send you an email containing a link that you will need to tap in order to change your current password.',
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
    deleteMyAccount: 'Delete My Account',
  },
  paymentMethods: {
    title: 'Payment Methods',
    expiresAt: 'Expires:',
    default: 'default',
    edit: 'Edit',
    remove: 'Remove',
    makeDefault: 'Make default',
    creditCards: 'Credit cards',
    giftCards: 'Gift cards',
    addNewGiftCard: 'Add new gift card',
    creditCardRemoved: 'Credit card removed',
    creditCardRemoveError: "We couldn't remove the card. Please try again later.",
    creditCardEditError: "We couldn't change the card. Please try again later.",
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
    confirmationSubtitle: 'Are you sure you want to',
    confirmationDescription: "This action can't be undone.",
    confirmationYesButton: 'Yes, Delete',
    expired: 'Expired:',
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
  updateProfilePrompts: {
    termsAndConditionsAgree: {
      header: 'Welcome back',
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
