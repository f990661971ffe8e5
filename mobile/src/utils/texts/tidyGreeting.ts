/** Without a first name in the profile, the greeting is "Hi, !", which becomes "Hi!". */
export const tidyGreeting = (greeting = '') => greeting.replace(/,? +([!.])$/, '$1');
