import { EProductType, type MenuImages, type MenuProduct, type MenuProducts } from '@corvane/core/domain';
import type { Picture } from '../../pictures/pictureUrl';
import type { MenuTable } from './MenuTable';

export const NO_SIZE = 'none';

const writeId = (name: string): string =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z0-9 -]/g, '')
    .trim()
    .replace(/ +/g, '-');

// A menu asks for the same few names thousands of times.
const knownIds = new Map<string, string>();

/** "Carver’s Baguette" → "carvers-baguette". Lower case, because capitals in an id mark a sauce's variant. */
export function idOf(...names: (string | undefined)[]): string {
  const name = names.join(' ');
  const id = knownIds.get(name) ?? writeId(name);
  knownIds.set(name, id);
  return id;
}

/** A menu while it is put together from its table. */
export class Draft {
  readonly table: MenuTable;
  readonly picture: Picture;
  readonly products: MenuProducts = {};
  readonly images: MenuImages = {};
  readonly groupNames: Record<string, { name: string }> = {};
  private readonly dishes = new Map<string, MenuProduct[]>();

  constructor(table: MenuTable, picture: Picture) {
    this.table = table;
    this.picture = picture;
  }

  add(product: MenuProduct, image: string): MenuProduct {
    const whole = { productType: EProductType.PRODUCT, isAvailable: true, size: NO_SIZE, ...product };
    this.products[product.id] = whole;
    this.images[product.id] = { image };
    return whole;
  }

  addDish(name: string, sizes: MenuProduct[], image: string): void {
    if (this.dishes.has(name)) throw new Error(`The menu lists "${name}" twice`);
    const ids = sizes.map(({ id }) => id);
    // Options share one size. Each names all options, itself included, whereas a size names only the other sizes.
    const areOptions = sizes.length > 1 && sizes.every(({ size }) => size === NO_SIZE);
    const siblingsOf = (id: string) =>
      areOptions ? { optionProducts: ids } : { relatedProducts: ids.filter((other) => other !== id) };
    this.dishes.set(
      name,
      sizes.map((size) => this.add({ ...size, ...siblingsOf(size.id) }, image)),
    );
  }

  /** Gives the id under which the menu knows the group's name. */
  nameGroup(name: string, id = idOf(name)): string {
    this.groupNames[id] = { name };
    return id;
  }

  sizesOf(name: string): MenuProduct[] {
    return this.dishes.get(name) ?? [];
  }

  /** The dish in that size, or else in the one that lists show. */
  dish(name: string, size?: string): MenuProduct {
    const sizes = this.sizesOf(name);
    const inSize = (wanted?: string) => sizes.find((product) => product.size === idOf(wanted));
    const product = inSize(size) ?? inSize('Medium') ?? sizes[0];
    if (!product) throw new Error(`The menu has no "${name}"`);
    return product;
  }

  ingredient(name: string) {
    const row = this.table.ingredients[name];
    if (!row) throw new Error(`The menu has no ingredient "${name}"`);
    const [picture, price, calories, allergens] = row;
    return { image: this.picture('icon', picture), price, calories, allergens };
  }
}
