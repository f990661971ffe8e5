import type { TeamsChange } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The customer's favorite teams. The back end stores them as answers to a survey with one question for each league. */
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
