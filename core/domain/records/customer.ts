import type { EMfaCodeSendAs, EPromotionsOptions } from '../enums/account';
import type { PaymentCard, SavedGiftCard } from './wallet';

export type CustomerPhone = { number: string; isPreferred?: boolean };

/** A channel on which the customer accepts offers, such as e-mail. Some servers send a string, and others an object. */
export type MarketingChannel = EPromotionsOptions | { type: EPromotionsOptions };

/**
 * The customer's postal code, and the channels on which they accept offers. Save these channels in the format that the
 * server has sent (strings or objects), because it may reject the other format.
 */
export type CustomerPreferences = { postalCode?: string; marketing?: MarketingChannel[] };

/** Whether the customer has accepted the terms and conditions, and which version. */
export type TermsAndConditions = {
  isAccepted?: boolean;
  acceptedTime?: string;
  link?: string;
  version?: string;
  /** The sales channel in which the customer has accepted the terms, such as "MOBILE". */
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
  /** The customer's ids in other systems. `type` names the system, such as "OMS" (orders) or "LMS" (loyalty). */
  references: { type: string; id: string }[];
  segments: { name: string }[];
  customerId: string;
  profileAvatarUrl: string;
  termsAndConditions?: TermsAndConditions;
};

/** The signed-in customer's profile and saved cards. For a guest, this contains at most `defaultProfileAvatarUrl`. */
export type UserDetails = Partial<CustomerProfile> & {
  defaultProfileAvatarUrl?: string;
  creditCards?: PaymentCard[];
  giftCards?: SavedGiftCard[];
};

/** The body of the request that changes the customer's profile. */
export type ProfileBody = Pick<
  UserDetails,
  'firstName' | 'lastName' | 'phones' | 'birthDate' | 'preferences' | 'profileAvatarUrl' | 'termsAndConditions'
>;

/**
 * The profile fields that the customer has changed. Leave out all others, because saving them could undo a change from
 * another device.
 */
export type ProfileChanges = Omit<ProfileBody, 'phones' | 'preferences'> & {
  phone?: string;
  zipCode?: string;
  /** The marketing channels that the customer has turned on (true) or off (false). */
  marketing?: Partial<Record<EPromotionsOptions, boolean>>;
};

/**
 * A possible answer to a question about favorite sports teams. If the customer chooses no team, the app sends the
 * answer with `isDefault`, such as "None".
 */
export type SurveyAnswer = { id: string; text: string; isDefault?: boolean };
export type SurveyQuestion = { id: string; text: string; answers: SurveyAnswer[] };
/** The customer's reply to a survey question. `id` is the id of the chosen answer. */
export type SurveyReply = { id: string; questionId: string; text?: string; questionText?: string };
/** The survey about the customer's favorite sports teams, with the replies so far. */
export type TeamsSurvey = { id: string; description: string; questions: SurveyQuestion[]; replies: SurveyReply[] };
/**
 * The favorite sports teams that the customer has added and removed. Customers choose teams in a survey, so both lists
 * contain survey replies.
 */
export type TeamsChange = { added: readonly SurveyReply[]; removed: readonly SurveyReply[] };

/** A phone number that the customer confirms with a one-time code (multi-factor authentication, MFA). */
export type MfaPhoneNumber = { countryCode: string; number: string };

/**
 * The request that sends the customer a one-time code to confirm their phone number. "Mfa" stands for multi-factor
 * authentication, and "Otp" for one-time password.
 */
export type MfaSendOtpRequest = {
  customer: { firstName?: string; lastName?: string; email?: string };
  phoneNumber: MfaPhoneNumber;
  type: EMfaCodeSendAs;
};

/**
 * The request that verifies a phone number with a one-time password (OTP). "Mfa" stands for multi-factor
 * authentication.
 */
export type MfaVerifyOtpRequest = { phoneNumber: MfaPhoneNumber; otp: string };
