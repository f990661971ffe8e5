import type { ESource_Type, ProfileChanges, SurveyAnswer } from '@corvane/core';
import type { PhotoFile, WebViewMessage } from '@corvane/platform';

export type OtpParams = {
  phoneNumber: string;
  /** Whom the text message addresses. */
  firstName?: string;
  lastName?: string;
  email?: string;
  /** The code screen saves these together with the new number. */
  changes?: ProfileChanges;
  isErrorVerifyOtp?: boolean;
};

export type PickedPhoto = PhotoFile & { source: ESource_Type };

type AvatarParams = { selectPhoto?: (photo: PickedPhoto) => void } | undefined;

export type AccountRouteParams = {
  /** Why the guest should sign in. Without a reason, they have pressed a heart. */
  AUTH_MODAL: { reason: 'promoCode' } | undefined;
  MFA_VERIFY: OtpParams;
  MFA_VERIFY_OTP: OtpParams;
  CHANGE_AVATAR: AvatarParams;
  TAKE_SELFIE: AvatarParams;
  MY_TEAMS: { isModalView?: boolean } | undefined;
  MY_TEAMS_DETAILS: { answers: SurveyAnswer[]; questionId: string; surveyId?: string };
  SHEERID_WEBVIEW: { onMessage?: (message: WebViewMessage) => void } | undefined;
};
