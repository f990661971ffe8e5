import type { SurveyReply, TeamsChange, TeamsSurvey } from '../../domain/records/customer';

type Question = { id: string; answers?: readonly { id: string; isDefault?: boolean }[] };

/**
 * Returns a list with the default answer, such as "None", to each unanswered question of the survey about favorite
 * teams.
 */
export function getDefaultSurveyRespond(
  questions?: readonly Question[],
  responses?: readonly { questionId?: string }[],
) {
  if (!questions || !responses) return [];
  return questions
    .filter(({ id }) => !responses.some(({ questionId }) => questionId === id))
    .map(({ id, answers }) => ({ questionId: id, id: answers?.find(({ isDefault }) => isDefault)?.id ?? '' }));
}

/** Returns the customer's answers to the survey about favorite teams, without default answers such as "None". */
export function getFilteredReplies<Reply extends { id: string }>(
  questions: readonly Question[],
  { replies }: { replies: readonly Reply[] },
): Reply[] {
  const defaults = questions.flatMap(({ answers = [] }) => answers.filter(({ isDefault }) => isDefault));
  return replies.filter((reply) => !defaults.some(({ id }) => id === reply.id));
}

const without = (replies: readonly SurveyReply[], others: readonly SurveyReply[]) =>
  replies.filter(({ id, questionId }) => !others.some((other) => other.id === id && other.questionId === questionId));

/**
 * Compares the customer's old survey answers about favorite teams (`from`) with the new answers (`to`). Returns which
 * teams were added or removed.
 */
export const getTeamsChange = (from: readonly SurveyReply[], to: readonly SurveyReply[]): TeamsChange => ({
  added: without(to, from),
  removed: without(from, to),
});

/**
 * Returns the customer's survey answers after favorite teams were added or removed. If no team is chosen for a
 * question, its default answer is used, such as "None".
 */
export function applyTeamsChange(
  { questions, replies }: Pick<TeamsSurvey, 'questions' | 'replies'>,
  { added, removed }: TeamsChange,
): SurveyReply[] {
  const chosen = [...without(replies, [...added, ...removed]), ...added].filter(({ id }) => id);
  const teams = getFilteredReplies(questions, { replies: chosen });
  return [...teams, ...getDefaultSurveyRespond(questions, teams)];
}
