import { createQueue } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import type { SurveyReply, TeamsChange, TeamsSurvey } from '../../domain/records/customer';
import { applyTeamsChange } from '../../rules/account/teamReplies';
import type { Call } from '../client/call';
import { encodedPath } from '../client/urls';

export const surveyRequest = ({ brandId }: CoreConfig) => ({ url: '/customer/account/survey', params: { brandId } });

export const getMyTeamsReplies = (replies: readonly SurveyReply[]) =>
  replies.map(({ questionId, id }) => ({ questionId, answerId: id }));

const saves = createQueue();

/** The back end stores the teams as replies to a survey. Resolves with all replies. */
export function saveTeams(change: TeamsChange, call: Call, config: CoreConfig): Promise<SurveyReply[]> {
  return saves.run(async () => {
    // The PUT must contain all replies, and another device may have changed them.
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
