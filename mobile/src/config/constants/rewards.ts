import { byBrand } from '../brand';
import { BRAND_IDS } from '../brandIds';

/** The bag's carousel shows at most this many deals ("rewards" at Nobix), even if the customer has more. */
export const MAX_AMOUNT_OF_REWARDS = byBrand({ [BRAND_IDS.Nobix]: 5 }, 8);

/** The two views of the rewards screen. They are the values of its route parameter `activeTab`. */
export enum ERewardsOption {
  REWARDS = 'REWARDS',
  PLAY = 'PLAY',
}

/** The tabs of the rewards screen, from left to right. */
export const REWARDS_OPTIONS = [
  { name: ERewardsOption.REWARDS, icon: 'rewards-icon', iconSize: 18 },
  { name: ERewardsOption.PLAY, icon: 'zaq-play', iconSize: 18 },
] as const;
