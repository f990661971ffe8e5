import { ECommunicationModalType } from '@corvane/core';
import { createAction } from '@reduxjs/toolkit';

/** Shows the most important unseen message. After that, does nothing until the next app start or sign-out. */
export const showCommunicationModal = createAction<{ filterArr: readonly ECommunicationModalType[] }>(
  'rewards/showCommunicationModal',
);

export const MODALS_ON_SIGNUP = [ECommunicationModalType.Enrollment];

export const MODALS_ON_SIGNIN = [
  ECommunicationModalType.AdHoc,
  ECommunicationModalType.EarningEliteTierStatusApp,
  ECommunicationModalType.FavoriteTeams,
  ECommunicationModalType.PostLaunchMember,
  ECommunicationModalType.PreLaunch,
  ECommunicationModalType.UnredeemedCertificate,
];

export const MODALS_ON_HOME = [
  ...MODALS_ON_SIGNIN,
  ECommunicationModalType.Id,
  ECommunicationModalType.PostLaunchGuest,
];
