import type { ESource_Type, ProfileChanges, SurveyAnswer } from '@corvane/core';
import type { PhotoFile, WebViewMessage } from '@corvane/platform';

/** For the pages that verify the customer's phone number. */
export type OtpParams = {
  phoneNumber: string;
  /** For the request that sends another code. */
  firstName?: string;
  lastName?: string;
  email?: string;
  /** Saved together with the new phone number. */
  changes?: ProfileChanges;
  /** True if, for example, the last code was wrong. */
  isErrorVerifyOtp?: boolean;
};

/** The customer's new avatar. */
export type PickedPhoto = PhotoFile & { source: ESource_Type };

type AvatarParams = { selectPhoto?: (photo: PickedPhoto) => void } | undefined;

export type AccountRouteParams = {
  /** Why a guest should sign in. Without params, to save a favorite. */
  AUTH_MODAL: { reason: 'promoCode' } | undefined;
  MFA_VERIFY: OtpParams;
  MFA_VERIFY_OTP: OtpParams;
  CHANGE_AVATAR: AvatarParams;
  TAKE_SELFIE: AvatarParams;
  MY_TEAMS: { isModalView?: boolean } | undefined;
  MY_TEAMS_DETAILS: { answers: SurveyAnswer[]; questionId: string; surveyId?: string };
  SHEERID_WEBVIEW: { onMessage?: (message: WebViewMessage) => void } | undefined;
};
