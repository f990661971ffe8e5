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

/** All teams of a league have the same icon. `questionText` is the league's name in the survey, such as "NFL:". */
export const getTeamIcon = (questionText?: string): IconName => ETeamIcon.get(questionText) ?? 'other-sports';
