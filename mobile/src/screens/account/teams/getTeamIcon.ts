import type { IconName } from '@corvane/ui-kit';

const ETeamIcon = new Map<string | undefined, IconName>([
  ['NFL:', 'pro-football'],
  ['College Football:', 'college-football'],
  ['College Hockey:', 'hockey'],
  ['MLB:', 'baseball'],
  ['College Baseball:', 'baseball'],
  ['MLS:', 'soccer'],
  ['NWSL:', 'soccer'],
  ['Soccer - Other Leagues:', 'soccer-other'],
  ['LCS:', 'esports'],
  ['OWL:', 'esports'],
  ['esports-other', 'esports'],
  ['WNBA:', 'Pro-Basketball'],
  ['NBA:', 'Pro-Basketball'],
  ['College Basketball:', 'college-basketball'],
  ['Combat Sports:', 'combat'],
  ['Motor Sports:', 'motorsports'],
]);

/**
 * Returns a team's icon, which depends only on the league. `questionText` is the league's name in the survey about
 * favorite teams, such as "NFL:".
 */
export const getTeamIcon = (questionText?: string): IconName => ETeamIcon.get(questionText) ?? 'other-sports';
