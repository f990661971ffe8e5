import type { SurveyReply, TeamsChange, TeamsSurvey } from '../../domain/records/customer';

type Question = { id: string; answers?: readonly { id: string; isDefault?: boolean }[] };

/** A response with the default answer for each question that has no response yet. */
export function getDefaultSurveyRespond(
  questions?: readonly Question[],
  responses?: readonly { questionId?: string }[],
) {
  if (!questions || !responses) return [];
  return questions
    .filter(({ id }) => !responses.some(({ questionId }) => questionId === id))
    .map(({ id, answers }) => ({ questionId: id, id: answers?.find(({ isDefault }) => isDefault)?.id ?? '' }));
}

/** The replies that stand for a real choice. */
export function getFilteredReplies<Reply extends { id: string }>(
  questions: readonly Question[],
  { replies }: { replies: readonly Reply[] },
): Reply[] {
  const defaults = questions.flatMap(({ answers = [] }) => answers.filter(({ isDefault }) => isDefault));
  return replies.filter((reply) => !defaults.some(({ id }) => id === reply.id));
}

const without = (replies: readonly SurveyReply[], others: readonly SurveyReply[]) =>
  replies.filter(({ id, questionId }) => !others.some((other) => other.id === id && other.questionId === questionId));

/** What must be added to the one list of replies, and removed from it, to get the other. */
export const getTeamsChange = (from: readonly SurveyReply[], to: readonly SurveyReply[]): TeamsChange => ({
  added: without(to, from),
  removed: without(from, to),
});

/** A league without a team is answered with its default or an empty text, which must not stay beside a team. */
export function applyTeamsChange(
  { questions, replies }: Pick<TeamsSurvey, 'questions' | 'replies'>,
  { added, removed }: TeamsChange,
): SurveyReply[] {
  const chosen = [...without(replies, [...added, ...removed]), ...added].filter(({ id }) => id);
  const teams = getFilteredReplies(questions, { replies: chosen });
  return [...teams, ...getDefaultSurveyRespond(questions, teams)];
}
