import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

/** The bag's carousel shows at most this many rewards. */
export const MAX_AMOUNT_OF_REWARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 8);

/** The values of the route parameter `activeTab`. */
export enum ERewardsOption {
  REWARDS = 'REWARDS',
  PLAY = 'PLAY',
}

export const REWARDS_OPTIONS = [
  { name: ERewardsOption.REWARDS, icon: 'rewards-icon', iconSize: 18 },
  { name: ERewardsOption.PLAY, icon: 'zaq-play', iconSize: 18 },
] as const;
