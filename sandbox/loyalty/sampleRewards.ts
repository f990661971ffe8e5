/*
 * Lists, for each brand, the rewards that customers can buy with points. The record type makes the
 * type checker demand a list for every brand. Within a brand, the rows run from cheap to
 * expensive, and rows of one category stay together.
 */
import type { Brand } from '../brand';

/**
 * `product` is a display name and not an id.
 */
type RewardRow = [category: string, points: number, product: string];

/** Customers buy these rewards with points. Each reward is a certificate for one free unit of its product. */
export const REWARDS: Record<Brand, RewardRow[]> = {
  MERVOS: [
    ['Small Treats', 250, 'Brown Butter Cookie'],
    ['Small Treats', 350, 'Corkscrew Fries'],
    ['Sandwiches', 1500, 'Pitmaster Brisket'],
  ],
  ZAQ: [
    ['Sides & Drinks', 250, 'Fountain Cola'],
    ['Sides & Drinks', 350, 'Sideline Fries'],
    ['Sides & Drinks', 400, 'Skillet Mac'],
    ['Starters & Desserts', 500, 'Fudge Brownie'],
    ['Starters & Desserts', 750, 'Pickle Chips'],
    ['Starters & Desserts', 850, 'Pretzel Bats'],
    ['Main Events', 1100, 'Halftime Wrap'],
    ['Main Events', 1500, 'Title Game Burger'],
    ['Main Events', 1800, 'Bone-In Wings'],
    ['Party Food', 3500, 'Split Decision Platter'],
  ],
  NOBIX: [
    ['Small Treats', 250, 'Soft-Serve Cone'],
    ['Small Treats', 350, 'Potato Pops'],
    ['Burgers', 1500, 'Double Cruiser'],
  ],
};
