import type { TeamsChange } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** In the survey about favorite teams, each league is one question, and the teams are the replies. */
export function useTeams() {
  const questions = useAppSelector(select.user.getMyTeamsSurveyQuestions);
  const { surveyId, replies } = useAppSelector(select.user.getMyTeamsSurveyReplies);
  const [putSurvey, { isLoading }] = queryApi.hooks.usePutMyTeamsSurveyMutation();

  return {
    questions,
    surveyId,
    replies,
    isSaving: isLoading,
    save: (change: TeamsChange) => void putSurvey(change),
  };
}
