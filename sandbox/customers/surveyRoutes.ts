/*
 * Offers one survey about favorite teams and stores the answers of each account. Questions and
 * answer ids are derived once from the league table, and replies are stored with their texts after
 * being matched against it. Customers replace their replies through the route, and the sandbox's
 * controls do so through `set`.
 */
import { z } from 'zod';
import type { Brand } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { Accounts } from '../identity/accounts';
import { perAccount } from './perAccount';

const SURVEY_ID = 'favorite-teams';

/**
 * The position of a team decides its answer id, so 'football-1' is the first football team.
 * Inserting a team in the middle shifts the ids after it.
 */
const LEAGUES = [
  ['football', 'NFL:', ['Lakeshore Bisons', 'Harbor Hawks', 'Mesa Miners', 'Prairie Storm']],
  ['college-football', 'College Football:', ['Northfield State', 'Red River Tech', 'Summit University']],
  ['basketball', 'NBA:', ['Canal Street Comets', 'Desert Coyotes', 'Uptown Owls']],
  ['baseball', 'MLB:', ['Bayside Pilots', 'Ironworks Nine', 'Southside Herons']],
  ['soccer', 'MLS:', ['Foundry FC', 'Riverside United']],
  ['lacrosse', 'Lacrosse:', ['Great Lakes Gales', 'Tidewater Nets']],
] as const;

/**
 * "None" is put before the teams, so it has index 0 and is the default in every league. Other code
 * here relies on its id ending in '-0'.
 */
const QUESTIONS = LEAGUES.map(([id, text, teams]) => ({
  id,
  text,
  answers: ['None', ...teams].map((team, index) => ({ id: `${id}-${index}`, text: team, isDefault: index === 0 })),
}));

const replySchema = z.strictObject({ questionId: z.string(), answerId: z.string() });

function replyFor({ questionId, answerId }: z.infer<typeof replySchema>) {
  const question = QUESTIONS.find(({ id }) => id === questionId);
  // Searches only the answers of the given question, so a team from another league is refused.
  const answer = question?.answers.find(({ id }) => id === answerId);
  if (!question || !answer) throw new Refusal(400, 'INVALID_ANSWER', `${answerId} does not answer ${questionId}`);
  return { id: answerId, questionId, text: answer.text, questionText: question.text };
}

const NO_TEAMS = QUESTIONS.map(({ id }) => ({ questionId: id, answerId: `${id}-0` }));
/**
 * `with` returns a copy, so `NO_TEAMS` stays unchanged. Index 0 must remain the football question.
 */
const SAMPLE = NO_TEAMS.with(0, { questionId: 'football', answerId: 'football-1' });

/** Throws if a customer answers a question with "None" and also with a sports team. */
function checkDefaults(replies: z.infer<typeof replySchema>[]) {
  // An id such as 'football-10' ends in '-10' and is not mistaken for "None". Several teams in one
  // league are fine as long as "None" is not among them.
  for (const { questionId } of replies.filter(({ answerId }) => answerId.endsWith('-0'))) {
    if (replies.filter((reply) => reply.questionId === questionId).length > 1) {
      throw new Refusal(400, 'INVALID_ANSWER', `${questionId} is answered with "None" and a team`);
    }
  }
}

/** In this survey, customers choose their favorite sports teams. */
export function createTeamSurvey(accounts: Accounts) {
  const surveyOf = perAccount((_account, isSample) => ({
    id: SURVEY_ID,
    description: 'Tell us who you cheer for.',
    questions: QUESTIONS,
    replies: isSample ? SAMPLE.map(replyFor) : [],
  }));

  return {
    surveyOf,
    /** `teams` contains the ids of survey answers, such as 'football-1'. */
    set(brand: Brand, email: string, teams: string[]): void {
      // Only the number at the end is cut off, so 'college-football-2' belongs to
      // 'college-football'.
      const chosen = teams.map((answerId) => ({ questionId: answerId.replace(/-\d+$/, ''), answerId }));
      // Leagues without a chosen team get "None": `['football-1']` becomes one team and five
      // defaults.
      const others = NO_TEAMS.filter(({ questionId }) => !chosen.some((reply) => reply.questionId === questionId));
      surveyOf(accounts.named(brand, email)).replies = [...chosen, ...others].map(replyFor);
    },
  };
}

export function addSurveyRoutes(endpoint: AddEndpoint, { surveyOf }: ReturnType<typeof createTeamSurvey>): void {
  endpoint('GET /customer/account/survey', { signedIn: true }, ({ account }) => surveyOf(account));

  endpoint('PUT /customer/account/survey/:id', { body: z.array(replySchema), signedIn: true }, (call) => {
    if (call.params.id !== SURVEY_ID) throw new Refusal(404, 'NOT_FOUND', 'No such survey');
    checkDefaults(call.body);
    // The new list replaces all earlier replies. An invalid reply throws before the assignment, so
    // the old ones then stay.
    surveyOf(call.account).replies = call.body.map(replyFor);
  });
}
