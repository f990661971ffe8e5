import { createQueue } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { SurveyReply, TeamsChange, TeamsSurvey } from '../../domain/records/customer';
import { applyTeamsChange } from '../../rules/account/teamReplies';
import type { Call } from '../client/call';
import { encodedPath } from '../client/urls';

/** The request for the survey in which customers choose their favorite sports teams. */
export const surveyRequest = ({ brandId }: CoreConfig) => ({ url: '/customer/account/survey', params: { brandId } });

/**
 * Converts the customer's favorite sports teams, which are replies to a survey, to the form that the back end expects.
 */
export const getMyTeamsReplies = (replies: readonly SurveyReply[]) =>
  replies.map(({ questionId, id }) => ({ questionId, answerId: id }));

const saves = createQueue();

/**
 * Adds and removes the customer's favorite sports teams, which the back end stores as replies to a survey. Resolves
 * with all replies.
 */
export function saveTeams(change: TeamsChange, call: Call, config: CoreConfig): Promise<SurveyReply[]> {
  return saves.run(async () => {
    // First load the current survey replies, because the PUT must contain them all. Another device may have changed the
    // replies.
    const {
      id = '',
      questions = [],
      replies = [],
    } = await call.sendOrThrow<Partial<TeamsSurvey>>(surveyRequest(config));
    const changed = applyTeamsChange({ questions, replies }, change);
    const { params } = surveyRequest(config);
    const body = getMyTeamsReplies(changed);
    const url = encodedPath`/customer/account/survey/${id}`;
    await call.sendOrThrow({ url, method: 'PUT', params, body, isResponseBodyOptional: true });
    return changed;
  });
}
