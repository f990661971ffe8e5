import { fieldAt, isAbortedOrSignedOut, type ListenerRegistrar, type SurveyReply } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';

/** The store shows a choice of teams as soon as it is sent. This takes the choice back when it was not saved. */
export const addTeamsListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const { matchPending, matchFulfilled, matchRejected } = endpoints.putMyTeamsSurvey;
  const hasEnded = isAnyOf(matchFulfilled, matchRejected);
  // Saves can overlap, and then the replies from before one of them may never have been saved either.
  let running = 0;
  let saved: SurveyReply[] = [];

  return startListening({
    matcher: matchPending,
    async effect({ meta }, { dispatch, getOriginalState, take }) {
      if (running++ === 0) saved = getOriginalState().userData.myTeams.replies;
      const [outcome] = await take((action) => hasEnded(action) && action.meta.requestId === meta.requestId);
      running--;

      if (matchFulfilled(outcome)) {
        saved = outcome.payload;
        return;
      }
      // A sign-out gives the save up, and has taken the replies with it.
      if (isAbortedOrSignedOut(fieldAt(outcome, 'error'))) return;
      if (running === 0) dispatch(slices.userData.actions.restoreTeamReplies(saved));
      showToast(t('common.genericError'), EToastTypes.ERROR);
    },
  });
};
