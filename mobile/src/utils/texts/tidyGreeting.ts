/** A profile may have no first name, which would leave "Hi, !" of a greeting. */
export const tidyGreeting = (greeting = '') => greeting.replace(/,? +([!.])$/, '$1');
