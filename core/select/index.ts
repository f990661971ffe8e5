export type { SauceState } from './bag/modifiers';
export { coreSelect, coreSelect as select } from './coreSelect';
export { derive, deriveEachMinute, memoizeByArguments, NO_FIELDS, NO_ITEMS, type Selector } from './derive';
export type { CategoryWithKnownProducts } from './menu';
export { remoteFlag } from './remoteConfig';
export { createServedMenuSelectors } from './servedMenu';
export type { RewardDetails, RewardEntry } from './user/offers';
