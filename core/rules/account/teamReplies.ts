import type { SurveyReply, TeamsChange, TeamsSurvey } from '../../domain/records/customer';

type Question = { id: string; answers?: readonly { id: string; isDefault?: boolean }[] };

/** Returns the default answers, such as "None", to the unanswered questions about favorite teams. */
export function getDefaultSurveyRespond(
  questions?: readonly Question[],
  responses?: readonly { questionId?: string }[],
) {
  if (!questions || !responses) return [];
  return questions
    .filter(({ id }) => !responses.some(({ questionId }) => questionId === id))
    .map(({ id, answers }) => ({ questionId: id, id: answers?.find(({ isDefault }) => isDefault)?.id ?? '' }));
}

/** Leaves out default answers, such as "None". */
export function getFilteredReplies<Reply extends { id: string }>(
  questions: readonly Question[],
  { replies }: { replies: readonly Reply[] },
): Reply[] {
  const defaults = questions.flatMap(({ answers = [] }) => answers.filter(({ isDefault }) => isDefault));
  return replies.filter((reply) => !defaults.some(({ id }) => id === reply.id));
}

const without = (replies: readonly SurveyReply[], others: readonly SurveyReply[]) =>
  replies.filter(({ id, questionId }) => !others.some((other) => other.id === id && other.questionId === questionId));

export const getTeamsChange = (from: readonly SurveyReply[], to: readonly SurveyReply[]): TeamsChange => ({
  added: without(to, from),
  removed: without(from, to),
});

/** If no team is chosen for a question, uses the question's default answer, such as "None". */
export function applyTeamsChange(
  { questions, replies }: Pick<TeamsSurvey, 'questions' | 'replies'>,
  { added, removed }: TeamsChange,
): SurveyReply[] {
  const chosen = [...without(replies, [...added, ...removed]), ...added].filter(({ id }) => id);
  const teams = getFilteredReplies(questions, { replies: chosen });
  return [...teams, ...getDefaultSurveyRespond(questions, teams)];
}
