/** Turns "Hi, !" into "Hi!", because a greeting looks like that if the profile has no first name. */
export const tidyGreeting = (greeting = '') => greeting.replace(/,? +([!.])$/, '$1');
