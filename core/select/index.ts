export type { SauceState } from './bag/modifiers';
export { coreSelect, coreSelect as select } from './coreSelect';
export { derive, deriveEachMinute, NO_FIELDS, NO_ITEMS, perArgument, type Selector } from './derive';
export type { ListedCategory } from './menu';
export { remoteSwitch } from './remoteConfig';
export { servedMenu } from './servedMenu';
export type { RewardDetails, RewardEntry } from './user/offers';
