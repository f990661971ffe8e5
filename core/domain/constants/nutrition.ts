/** The search word for sodium in a product's nutrition data. It also finds longer names, such as "Sodium (mg)". */
export const SODIUM_STRING = 'sodium';
