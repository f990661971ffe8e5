import type { SurveyReply } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getDefaultSurveyRespond, getFilteredReplies } from '../../../utils/account/surveyDefaults';

/** The back end keeps the favourite teams as a survey, with a question for each league. */
export function useTeams() {
  const questions = useAppSelector(select.user.getMyTeamsSurveyQuestions);
  const { surveyId, replies } = useAppSelector(select.user.getMyTeamsSurveyReplies);
  const [putSurvey, { isLoading }] = queryApi.hooks.usePutMyTeamsSurveyMutation();

  return {
    questions,
    surveyId,
    replies,
    isSaving: isLoading,
    /** A question without a team is answered with its default, which must not stay beside a new team. */
    save(chosen: readonly SurveyReply[]) {
      const teams = getFilteredReplies(questions, { replies: chosen });
      void putSurvey([...teams, ...getDefaultSurveyRespond(questions, teams)]);
    },
  };
}
