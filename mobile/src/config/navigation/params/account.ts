import type { ESource_Type, ProfileChanges, SurveyAnswer } from '@corvane/core';
import type { PhotoFile, WebViewMessage } from '@corvane/platform';

/** The parameters of the pages that verify the customer's phone number by a one-time password (OTP). */
export type OtpParams = {
  phoneNumber: string;
  /** The customer's name and email, for the request that sends another code. */
  firstName?: string;
  lastName?: string;
  email?: string;
  /** Changes of the profile that are saved together with the new phone number. */
  changes?: ProfileChanges;
  /** True if the check of the last code has failed, for example because the code was wrong. */
  isErrorVerifyOtp?: boolean;
};

/** A photo that the customer has taken or picked as their avatar. */
export type PickedPhoto = PhotoFile & { source: ESource_Type };

type AvatarParams = { selectPhoto?: (photo: PickedPhoto) => void } | undefined;

export type AccountRouteParams = {
  /** The modal's text says why a guest should sign in. Without params, the reason is to save a favorite. */
  AUTH_MODAL: { reason: 'promoCode' } | undefined;
  MFA_VERIFY: OtpParams;
  MFA_VERIFY_OTP: OtpParams;
  CHANGE_AVATAR: AvatarParams;
  TAKE_SELFIE: AvatarParams;
  MY_TEAMS: { isModalView?: boolean } | undefined;
  MY_TEAMS_DETAILS: { answers: SurveyAnswer[]; questionId: string; surveyId?: string };
  SHEERID_WEBVIEW: { onMessage?: (message: WebViewMessage) => void } | undefined;
};
