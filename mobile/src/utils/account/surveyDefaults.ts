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
