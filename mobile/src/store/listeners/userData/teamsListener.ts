import { fieldAt, isAbortedOrSignedOut, type ListenerRegistrar, type SurveyReply } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';

/** Restores the saved choice of teams if a new choice can't be saved. The app shows the new choice at once. */
export const addTeamsListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const { matchPending, matchFulfilled, matchRejected } = endpoints.putMyTeamsSurvey;
  const hasEnded = isAnyOf(matchFulfilled, matchRejected);
  // Several saves can be in flight. So remember the last choice that was really saved, because the choice before a
  // failed save may not have been saved either.
  let savesInFlight = 0;
  let savedReplies: SurveyReply[] = [];

  return startListening({
    matcher: matchPending,
    async effect({ meta }, { dispatch, getOriginalState, take }) {
      if (savesInFlight++ === 0) savedReplies = getOriginalState().userData.myTeams.replies;
      const [outcome] = await take((action) => hasEnded(action) && action.meta.requestId === meta.requestId);
      savesInFlight--;

      if (matchFulfilled(outcome)) {
        savedReplies = outcome.payload;
        return;
      }
      // A sign-out aborts the save, and has already deleted the choice.
      if (isAbortedOrSignedOut(fieldAt(outcome, 'error'))) return;
      if (savesInFlight === 0) dispatch(slices.userData.actions.restoreTeamReplies(savedReplies));
      showToast(t('common.genericError'), EToastTypes.ERROR);
    },
  });
};
