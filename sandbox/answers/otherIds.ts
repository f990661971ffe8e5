import { createHash } from 'node:crypto';
import type { ResponseChange } from './otherForms';

const hashOf = (id: string, digits: number) =>
  Number.parseInt(createHash('sha1').update(id).digest('hex').slice(0, digits), 16);

/** The formats that a server's ids can have. Each function converts a sandbox id, such as 'honey-ember-RG'. */
const SPELLINGS = {
  /**
   * Ids are numbers above 2^32. If they are the keys of an object, JavaScript keeps the order in which they were added.
   */
  longNumbers: (id: string) => hashOf(id, 12),
  /**
   * Ids are small whole numbers. If they are the keys of an object, JavaScript sorts them, and puts them before all
   * other keys. This format reveals app code that relies on the order of such keys.
   */
  smallNumbers: (id: string) => hashOf(id, 7),
  /**
   * Each id contains the letters EX, OS and RG, which mark the variants of a sauce if they are at the end of an id.
   * This format reveals app code that searches for these letters anywhere in an id.
   */
  capitalWords: (id: string) => `TEXAS-ROSEBURG-${id.toUpperCase()}`,
};

/** The name of a format for ids, such as 'longNumbers'. */
export type IdSpelling = keyof typeof SPELLINGS;

/** These ids are never converted, because they have a fixed meaning: "no size", the favorites, and a custom tip. */
const MUST_STAY = ['none', 'favorites', 'custom'];
/**
 * Matches sandbox ids. They have no capital letters, except the ending of a sauce's variant: `-RG`, `-OS` or `-EX`.
 * Other strings with capitals are codes or enum values.
 */
const ID = /^[^A-Z]+(-(RG|OS|EX))?$/;

const ownIds = new Map<string, string>();
const sentIds = new Map<string, string>();

/** Converts a sandbox id to the id that responses contain. Returns an id unchanged if it was never sent. */
export const sentIdOf = (id: unknown): unknown => sentIds.get(String(id)) ?? id;

/**
 * Converts an id that the app has got back to the sandbox's own id. Treats numbers and strings alike, because a number
 * in a URL is a string. Returns all other values unchanged.
 */
export const originalIdOf = (sent: unknown): unknown => ownIds.get(String(sent)) ?? sent;

/**
 * Returns the changes that convert the ids in responses to this format. Ids that consist of digits, such as a
 * restaurant's, keep their digits.
 */
export function idForms(spelling: IdSpelling): ResponseChange[] {
  function spell(id: string): string | number {
    if (!ID.test(id) || MUST_STAY.includes(id)) return id;
    if (/^\d+$/.test(id)) return spelling === 'capitalWords' ? id : Number(id);
    const sent = SPELLINGS[spelling](id);
    ownIds.set(String(sent), id);
    sentIds.set(id, String(sent));
    return sent;
  }

  const spelled = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(spelled);
    return typeof value === 'string' ? spell(value) : value;
  };

  /**
   * Converts the ids that are the keys of an object. A list stays unchanged, because in some responses, a field with
   * the same name is a list.
   */
  const namedByIds = (value: unknown) =>
    Array.isArray(value)
      ? value
      : Object.fromEntries(Object.entries(Object(value)).map(([id, entry]) => [spell(id), entry]));

  return [
    [
      '',
      'id productId defaultProductId modifierProductId productGroupId groupId menuId menuItemId itemId size',
      spelled,
    ],
    ['', 'categoryId parentCategoryId categoryIds categoryIdList itemIds recommendedItems', spelled],
    ['', 'relatedProducts optionProducts upgradeProducts', spelled],
    ['', 'customerId userOfferId code certificateNumber orderId storeId locationId', spelled],
    ['GET /menu/products', 'reg onSide extra', spelled],
    ['GET /menu/products', 'products productGroups itemGroups sizeGroups productSizeIcons', namedByIds],
    ['GET /menu/images', '', namedByIds],
    ['POST /customer/account/rewards/qrcode', 'offerCode offerCustomCode', spelled],
  ];
}
