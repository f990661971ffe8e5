import { fieldAt, isAbortedOrSignedOut, type ListenerRegistrar, type SurveyReply } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';

/** The store shows a choice of teams as soon as it is sent. This takes the choice back when it was not savedReplies. */
export const addTeamsListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const { matchPending, matchFulfilled, matchRejected } = endpoints.putMyTeamsSurvey;
  const hasEnded = isAnyOf(matchFulfilled, matchRejected);
  // Saves can overlap, and then the replies from before one of them may never have been savedReplies either.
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
      // A sign-out gives the save up, and has taken the replies with it.
      if (isAbortedOrSignedOut(fieldAt(outcome, 'error'))) return;
      if (savesInFlight === 0) dispatch(slices.userData.actions.restoreTeamReplies(savedReplies));
      showToast(t('common.genericError'), EToastTypes.ERROR);
    },
  });
};
