export const accountTexts = {
  account: {
    dealsInfo: 'Explore and view your exclusive deals tailored just for you.',
  },
  paymentMethods: {
    confirmationTitle: 'Remove card?',
    confirmationDescription: 'Are you sure you want to delete {{card}}?',
    confirmationCancelButton: 'No, Leave it',
  },
  updateProfilePrompts: {
    termsAndConditionsAgree: {
      description:
        "By tapping Agree, I accept the Mervo's <Link1>Terms of Use</Link1>, <Link2>Privacy Policy</Link2>, <Link3>Financial Incentive (CA-only)</Link3> and <Link4>Loyalty Disclosure (CO-only).</Link4> I confirm that the information I provide is my own.",
    },
  },
};
