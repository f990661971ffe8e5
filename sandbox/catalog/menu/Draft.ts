import { EProductType, type MenuImages, type MenuProduct, type MenuProducts } from '@corvane/core/domain';
import type { GetPictureUrl } from '../../pictures/pictureUrl';
import type { MenuTable } from './MenuTable';

/** The `size` of products without sizes, such as ingredients. */
export const NO_SIZE = 'none';

const writeId = (name: string): string =>
  name
    .normalize('NFD')
    // In upper case, the app could take "RG" at the end of an id for the regular amount of a sauce.
    .toLowerCase()
    .replace(/[^a-z0-9 -]/g, '')
    .trim()
    .replace(/ +/g, '-');

// A cache, because a menu needs the same ids thousands of times.
const knownIds = new Map<string, string>();

/** `idOf('Carver’s Baguette', 'Small')` returns "carvers-baguette-small". */
export function idOf(...names: (string | undefined)[]): string {
  const name = names.join(' ');
  const id = knownIds.get(name) ?? writeId(name);
  knownIds.set(name, id);
  return id;
}

/** A menu that `buildMenu` is still creating. */
export class Draft {
  readonly table: MenuTable;
  readonly picture: GetPictureUrl;
  readonly products: MenuProducts = {};
  readonly images: MenuImages = {};
  readonly groupNames: Record<string, { name: string }> = {};
  private readonly dishes = new Map<string, MenuProduct[]>();

  constructor(table: MenuTable, picture: GetPictureUrl) {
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
    // Options, such as grilled or crispy, have the size `NO_SIZE`.
    const areOptions = sizes.length > 1 && sizes.every(({ size }) => size === NO_SIZE);
    // `optionProducts` also contains the dish itself, but `relatedProducts` contains only the other sizes.
    const siblingsOf = (id: string) =>
      areOptions ? { optionProducts: ids } : { relatedProducts: ids.filter((other) => other !== id) };
    this.dishes.set(
      name,
      sizes.map((size) => this.add({ ...size, ...siblingsOf(size.id) }, image)),
    );
  }

  /** Adds a name such as "Condiments", and returns the group's id. */
  nameGroup(name: string, id = idOf(name)): string {
    this.groupNames[id] = { name };
    return id;
  }

  sizesOf(name: string): MenuProduct[] {
    return this.dishes.get(name) ?? [];
  }

  /** If the dish has no such size, returns its standard size: medium or the first one. */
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
