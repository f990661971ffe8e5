/** Also finds longer names, such as "Sodium (mg)". */
export const SODIUM_STRING = 'sodium';
