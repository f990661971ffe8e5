import { fieldAt, isAbortedOrSignedOut, type ListenerRegistrar, type SurveyReply } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';

/**
 * If the customer's new choice of favorite teams can't be saved, shows the last saved choice again. Until then, the app
 * shows the new one.
 */
export const addTeamsListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const { matchPending, matchFulfilled, matchRejected } = endpoints.putMyTeamsSurvey;
  const hasEnded = isAnyOf(matchFulfilled, matchRejected);
  // `savedReplies` is the last choice that was really saved. Don't restore the previous choice instead: several saves
  // can be in flight, and the previous one may fail, too.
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
      // The customer has signed out, so their choice is already deleted. Don't restore it.
      if (isAbortedOrSignedOut(fieldAt(outcome, 'error'))) return;
      if (savesInFlight === 0) dispatch(slices.userData.actions.restoreTeamReplies(savedReplies));
      showToast(t('common.genericError'), EToastTypes.ERROR);
    },
  });
};
