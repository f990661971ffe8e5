type Terms = { isAccepted?: boolean } | null;
type Phones = readonly { number?: string; isPreferred?: boolean }[] | null;
type Profile = { firstName?: string; lastName?: string; phones?: Phones; termsAndConditions?: Terms };

export const areTermsAccepted = (terms?: Terms) => Boolean(terms?.isAccepted);

/** True if the profile has no preferred phone number. Other numbers don't count. */
export const isPhoneNumberMissing = (phones?: Phones) => !phones?.find(({ isPreferred }) => isPreferred)?.number;

/**
 * True if the profile is incomplete. A complete profile has a preferred phone number, the full name and accepted terms.
 */
export const checkRequiredProfileData = ({ phones, firstName, lastName, termsAndConditions }: Profile) =>
  isPhoneNumberMissing(phones) || !firstName || !lastName || !areTermsAccepted(termsAndConditions);
