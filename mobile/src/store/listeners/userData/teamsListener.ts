import { fieldAt, isAbortedOrSignedOut, type ListenerRegistrar, type SurveyReply } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';

/** If the customer's new choice of sports teams can't be saved, shows the last saved choice again. */
export const addTeamsListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const { matchPending, matchFulfilled, matchRejected } = endpoints.putMyTeamsSurvey;
  const hasEnded = isAnyOf(matchFulfilled, matchRejected);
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
      // A sign-out deletes the teams, and may abort this request. The error is then in `error`, not in `payload`.
      if (isAbortedOrSignedOut(fieldAt(outcome, 'payload') ?? fieldAt(outcome, 'error'))) return;
      if (savesInFlight === 0) dispatch(slices.userData.actions.restoreTeamReplies(savedReplies));
      showToast(t('common.genericError'), EToastTypes.ERROR);
    },
  });
};
