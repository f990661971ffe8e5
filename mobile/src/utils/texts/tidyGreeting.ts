/** Turns "Hi, !" into "Hi!". The comma and the space are left over if the profile has no first name. */
export const tidyGreeting = (greeting = '') => greeting.replace(/,? +([!.])$/, '$1');
