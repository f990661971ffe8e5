export const SODIUM_STRING = 'sodium';
