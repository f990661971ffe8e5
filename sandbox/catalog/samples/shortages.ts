/*
 * Lists, per brand, the changes that set a few sample products apart from the normal menu. Each
 * entry pairs a product id with a partial product that holds just the fields to change.
 */
import type { MenuProduct } from '@corvane/core/domain';
import type { Brand } from '../../brand';

type Shortage = { productId: string; change: Partial<MenuProduct> };

const soldOut = (...ids: string[]): Shortage[] =>
  ids.map((productId) => ({ productId, change: { isAvailable: false } }));

/**
 * Both keys are present with the value `undefined`, so spreading this change over a product blanks
 * the fields, whereas omitting the keys would keep the old values.
 */
const undescribed = (productId: string): Shortage => ({
  productId,
  change: { description: undefined, nutritionData: undefined },
});

/** Sold out at one restaurant of each brand (`soldOut` in cities.ts), where another product has no description. */
export const SHORTAGES: Record<Brand, Shortage[]> = {
  MERVOS: [...soldOut('pitmaster-brisket', 'with-avocado'), undescribed('cocoa-cupcake')],
  ZAQ: [...soldOut('title-game-burger', 'with-guacamole'), undescribed('chicken-dumplings')],
  NOBIX: [
    ...soldOut('luau-burger', 'corn-dog', 'orange-soda-large', 'extra-pickles', 'with-croissant', 'mayo-packet'),
    undescribed('movie-popcorn'),
  ],
};
