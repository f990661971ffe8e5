/** The `name` of sodium in a product's `nutritionalFacts`. */
export const SODIUM_STRING = 'sodium';
