import type { EMfaCodeSendAs, EPromotionsOptions } from '../enums/account';
import type { PaymentCard, SavedGiftCard } from './wallet';

export type CustomerPhone = { number: string; isPreferred?: boolean };

/** A save sends the channels back as they came: another form could withdraw the customer's consent. */
export type MarketingChannel = EPromotionsOptions | { type: EPromotionsOptions };

export type CustomerPreferences = { postalCode?: string; marketing?: MarketingChannel[] };

export type TermsAndConditions = {
  isAccepted?: boolean;
  acceptedTime?: string;
  link?: string;
  version?: string;
  /** The selling channel. */
  type?: string;
};

export type CustomerProfile = {
  firstName: string;
  lastName: string;
  email: string;
  birthDate: string;
  phones: CustomerPhone[];
  preferences: CustomerPreferences;
  createdDate?: string;
  /** The customer's ids in other systems. */
  references: { type: string; id: string }[];
  segments: { name: string }[];
  customerId: string;
  profileAvatarUrl: string;
  termsAndConditions?: TermsAndConditions;
};

/** All that the phone keeps about the customer; empty for a guest. */
export type UserDetails = Partial<CustomerProfile> & {
  defaultProfileAvatarUrl?: string;
  creditCards?: PaymentCard[];
  giftCards?: SavedGiftCard[];
};

export type ProfileBody = Pick<
  UserDetails,
  'firstName' | 'lastName' | 'phones' | 'birthDate' | 'preferences' | 'profileAvatarUrl' | 'termsAndConditions'
>;

/** Only what the customer has changed: the rest may have been changed elsewhere. */
export type ProfileChanges = Omit<ProfileBody, 'phones' | 'preferences'> & {
  phone?: string;
  zipCode?: string;
  /** The channels of marketing messages that were turned on or off. */
  marketing?: Partial<Record<EPromotionsOptions, boolean>>;
};

/** A default answer stands for no choice. */
export type SurveyAnswer = { id: string; text: string; isDefault?: boolean };
export type SurveyQuestion = { id: string; text: string; answers: SurveyAnswer[] };
/** `id` is the chosen answer's. */
export type SurveyReply = { id: string; questionId: string; text?: string; questionText?: string };
export type TeamsSurvey = { id: string; description: string; questions: SurveyQuestion[]; replies: SurveyReply[] };
export type TeamsChange = { added: readonly SurveyReply[]; removed: readonly SurveyReply[] };

export type MfaPhoneNumber = { countryCode: string; number: string };

export type MfaSendOtpRequest = {
  customer: { firstName?: string; lastName?: string; email?: string };
  phoneNumber: MfaPhoneNumber;
  type: EMfaCodeSendAs;
};

export type MfaVerifyOtpRequest = { phoneNumber: MfaPhoneNumber; otp: string };
