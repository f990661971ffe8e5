export const accountTexts = {
  account: {
    makeDefault: 'Make default',
  },
  paymentMethods: {
    confirmationTitle: 'Delete {{card}}?',
    confirmationCancelButton: 'No, Keep',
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
      description:
        'By tapping Agree, I accept the Zaquintar <Link1>Terms of Use</Link1>, <Link2>Privacy Policy</Link2>, <Link3>Financial Incentive (CA-only)</Link3> and <Link4>Loyalty Disclosure (CO-only).</Link4> I confirm that the information I provide is my own.',
    },
  },
};
