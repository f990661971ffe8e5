export const receiptsTexts = {
  scanReceiptModal: {
    bottomBlockTitle: 'Can’t scan your receipt?',
    bottomBlockButtonText: 'Manually enter receipt info',
  },
  enterClaimNumberModal: {
    title: 'Enter claim number',
    subtitle: 'Earn more points!',
    description: 'Your claim number is at the very bottom of your receipt, under the QR code.',
    buttonText: 'Submit claim number',
    bottomDescription: "Don't see the claim number?",
    bottomLink: 'Enter receipt Details',
    form: {
      claimNumber: {
        label: 'Claim number',
        placeholder: 'xxx-xxxxxx-xxxxxx-xxxx',
        validation: {
          digits: 'Claim number entered is not valid',
          pattern: 'Please follow the format: xxx-xxxxxx-xxxxxx-xxxx',
          incomplete: 'Claim number is incomplete',
        },
      },
    },
  },
  enterReceiptDetailsModal: {
    title: 'Enter receipt',
    subtitle: 'Earn more points!',
    buttonText: 'Submit Receipt data',
    form: {
      storeNumber: {
        label: 'Store number',
        placeholder: 'Enter store number',
        helpText: 'The store number is at the top of the receipt, starting with ‘#’',
        validation: {
          maxLength: 'Max length is 20 digits',
          digits: 'Store number entered is not valid',
          incomplete: 'Store number is incomplete',
        },
      },
      date: {
        label: 'Date',
        placeholder: 'mm/dd/yyyy',
        validation: {
          incomplete: 'Date is incomplete',
        },
      },
      checkNumber: {
        label: 'check number',
        placeholder: 'Enter check number',
        helpText: 'The check number is right below the date.',
        validation: {
          maxLength: 'Max length is 20 digits',
          digits: 'Check number entered is not valid',
          incomplete: 'Check number is incomplete',
        },
      },
      total: {
        label: 'Sub-total/total',
        placeholder: 'Enter sub-total / total',
        validation: {
          maxLength: 'Max length is 20 digits',
          number: 'Sub-total / total entered is not valid',
          incomplete: 'Sub-total / total is incomplete',
        },
      },
    },
  },
  receiptDetailsFlowSuccessModal: {
    common: {
      title: 'Earned {{points}} points',
      subtitle: "You've successfully submitted your receipt and",
      description: 'You will receive your points within 24 hours.',
      buttonText: 'Close',
    },
    scan: {
      subtitle: "You've scanned your receipt and",
    },
  },
  receiptDetailsFlowErrorModal: {
    common: {
      title: 'Receipt is invalid',
      subtitle: 'We have determined that your',
      description: "The receipt you've entered appears to be invalid. Enter a new receipt or try again.",
      buttonText: 'Try again',
    },
    scan: {
      title: 'QR code is invalid',
      subtitle: "You've scanned your receipt and",
      description: "The scanned QR code isn't correct or it’s invalid.",
      secondaryButtonText: 'Enter manually',
    },
  },
  receiptDetailsFlowInProgressModal: {
    title: 'In progress',
    subtitle: 'Your request is',
    description: 'This might take a few moments, but we will find you.',
    buttonText: 'Stop',
  },
};
