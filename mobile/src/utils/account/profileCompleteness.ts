type Terms = { isAccepted?: boolean } | null;
type Phones = readonly { number?: string; isPreferred?: boolean }[] | null;
type Profile = { firstName?: string; lastName?: string; phones?: Phones; termsAndConditions?: Terms };

export const areTermsAccepted = (terms?: Terms) => Boolean(terms?.isAccepted);

export const isPhoneNumberMissing = (phones?: Phones) => !phones?.find(({ isPreferred }) => isPreferred)?.number;

export const checkRequiredProfileData = ({ phones, firstName, lastName, termsAndConditions }: Profile) =>
  isPhoneNumberMissing(phones) || !firstName || !lastName || !areTermsAccepted(termsAndConditions);
