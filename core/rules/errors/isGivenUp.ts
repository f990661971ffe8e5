import { textAt } from '../values/isRecord';

/** Whether a call ended because it was given up, as a sign-out does with the customer's calls: nobody is left to tell. */
export const isGivenUp = (error: unknown) => textAt(error, 'name') === 'AbortError';
