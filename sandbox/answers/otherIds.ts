import { createHash } from 'node:crypto';
import type { ResponseChange } from './otherForms';

const hashOf = (id: string, digits: number) =>
  Number.parseInt(createHash('sha1').update(id).digest('hex').slice(0, digits), 16);

/** Each function converts a sandbox id, such as 'honey-ember-RG', to a format that real servers may use. */
const SPELLINGS = {
  /** Numbers so large that JavaScript doesn't sort them if they are the keys of an object. */
  longNumbers: (id: string) => hashOf(id, 12),
  /** JavaScript sorts small numbers in an object's keys, which reveals app code that relies on the keys' order. */
  smallNumbers: (id: string) => hashOf(id, 7),
  /** Reveals app code that takes the "RG" in ROSEBURG for the ending "-RG", the regular amount of a sauce. */
  capitalWords: (id: string) => `TEXAS-ROSEBURG-${id.toUpperCase()}`,
};

export type IdFormat = keyof typeof SPELLINGS;

/** These ids have a fixed meaning: "no size", the favorites, and a custom tip. */
const MUST_STAY = ['none', 'favorites', 'custom'];
/** Strings with other capital letters are codes or enum values, and must stay unchanged. */
const ID = /^[^A-Z]+(-(RG|OS|EX))?$/;

/** Keyed by converted id, as a string, because numeric ids in the URLs of requests arrive as strings. */
const ownIds = new Map<string, string>();
const sentIds = new Map<string, string>();

/** Returns the id that the app has received for a sandbox id. Other values stay unchanged. */
export const sentIdOf = (id: unknown): unknown => sentIds.get(String(id)) ?? id;

/** The reverse of `sentIdOf`. */
export const originalIdOf = (sent: unknown): unknown => ownIds.get(String(sent)) ?? sent;

export function createIdChanges(spelling: IdFormat): ResponseChange[] {
  function spell(id: string): string | number {
    if (!ID.test(id) || MUST_STAY.includes(id)) return id;
    // Ids such as '1001' keep their digits. `longNumbers` and `smallNumbers` send them as numbers, not as strings.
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

  const spellKeys = (value: unknown) =>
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
    ['GET /menu/products', 'products productGroups itemGroups sizeGroups productSizeIcons', spellKeys],
    ['GET /menu/images', '', spellKeys],
    ['POST /customer/account/rewards/qrcode', 'offerCode offerCustomCode', spelled],
  ];
}
