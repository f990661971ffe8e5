import type { EMfaCodeSendAs, EPromotionsOptions } from '../enums/account';
import type { PaymentCard, SavedGiftCard } from './wallet';

export type CustomerPhone = { number: string; isPreferred?: boolean };

/** Some servers send a string, and others an object. */
export type MarketingChannel = EPromotionsOptions | { type: EPromotionsOptions };

/** Save `marketing` in the server's own format (strings or objects), because it may reject the other format. */
export type CustomerPreferences = { postalCode?: string; marketing?: MarketingChannel[] };

export type TermsAndConditions = {
  isAccepted?: boolean;
  acceptedTime?: string;
  link?: string;
  version?: string;
  /** The sales channel, such as "MOBILE". */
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
  /** The customer's ids in other systems, such as "OMS" (orders) or "LMS" (loyalty). */
  references: { type: string; id: string }[];
  segments: { name: string }[];
  customerId: string;
  profileAvatarUrl: string;
  termsAndConditions?: TermsAndConditions;
};

/** For a guest, this contains at most `defaultProfileAvatarUrl`. */
export type UserDetails = Partial<CustomerProfile> & {
  defaultProfileAvatarUrl?: string;
  creditCards?: PaymentCard[];
  giftCards?: SavedGiftCard[];
};

export type ProfileBody = Pick<
  UserDetails,
  'firstName' | 'lastName' | 'phones' | 'birthDate' | 'preferences' | 'profileAvatarUrl' | 'termsAndConditions'
>;

/** Only the changed fields, because saving the others could undo a change from another device. */
export type ProfileChanges = Omit<ProfileBody, 'phones' | 'preferences'> & {
  phone?: string;
  zipCode?: string;
  /** True for channels that the customer has turned on, and false for those turned off. */
  marketing?: Partial<Record<EPromotionsOptions, boolean>>;
};

/** `isDefault` marks the answer of customers who choose no team, such as "None". */
export type SurveyAnswer = { id: string; text: string; isDefault?: boolean };
export type SurveyQuestion = { id: string; text: string; answers: SurveyAnswer[] };
/** `id` is the id of the chosen answer. */
export type SurveyReply = { id: string; questionId: string; text?: string; questionText?: string };
export type TeamsSurvey = { id: string; description: string; questions: SurveyQuestion[]; replies: SurveyReply[] };
/** Survey replies, because customers choose their favorite teams in a survey. */
export type TeamsChange = { added: readonly SurveyReply[]; removed: readonly SurveyReply[] };

export type MfaPhoneNumber = { countryCode: string; number: string };

export type MfaSendOtpRequest = {
  customer: { firstName?: string; lastName?: string; email?: string };
  phoneNumber: MfaPhoneNumber;
  type: EMfaCodeSendAs;
};

export type MfaVerifyOtpRequest = { phoneNumber: MfaPhoneNumber; otp: string };
