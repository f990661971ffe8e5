import { ECommunicationModalType } from '@corvane/core';
import { createAction } from '@reduxjs/toolkit';

/**
 * Opens a modal with the most important unseen loyalty message of the kinds in `filterArr`. After one message, this
 * action does nothing until the next app start or sign-out.
 */
export const showCommunicationModal = createAction<{ filterArr: readonly ECommunicationModalType[] }>(
  'rewards/showCommunicationModal',
);

/** The kinds of loyalty modals that can open after a customer has created an account. */
export const MODALS_ON_SIGNUP = [ECommunicationModalType.Enrollment];

/** The kinds of loyalty modals that can open after a sign-in. */
export const MODALS_ON_SIGNIN = [
  ECommunicationModalType.AdHoc,
  ECommunicationModalType.EarningEliteTierStatusApp,
  ECommunicationModalType.FavoriteTeams,
  ECommunicationModalType.PostLaunchMember,
  ECommunicationModalType.PreLaunch,
  ECommunicationModalType.UnredeemedCertificate,
];

/** The kinds of loyalty modals that the home screen passes to `showCommunicationModal`. */
export const MODALS_ON_HOME = [
  ...MODALS_ON_SIGNIN,
  ECommunicationModalType.Id,
  ECommunicationModalType.PostLaunchGuest,
];
