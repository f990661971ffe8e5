import { createHash } from 'node:crypto';
import type { ResponseChange } from './otherForms';

const hashOf = (id: string, digits: number) =>
  Number.parseInt(createHash('sha1').update(id).digest('hex').slice(0, digits), 16);

/**
 * Other formats for the ids in responses, as real servers may use them. Each function converts a sandbox id, such as
 * 'honey-ember-RG'.
 */
const SPELLINGS = {
  /** Numbers so large that JavaScript doesn't sort them if they are the keys of an object. */
  longNumbers: (id: string) => hashOf(id, 12),
  /**
   * Small numbers, which JavaScript sorts if they are the keys of an object. They reveal app code that relies on the
   * keys' order.
   */
  smallNumbers: (id: string) => hashOf(id, 7),
  /**
   * Ids such as "TEXAS-ROSEBURG-HONEY-EMBER-OS", a sauce on the side. They reveal app code that finds the "RG" in
   * ROSEBURG, and takes it for the ending "-RG" (regular amount).
   */
  capitalWords: (id: string) => `TEXAS-ROSEBURG-${id.toUpperCase()}`,
};

/** The name of a format for ids, such as 'longNumbers'. */
export type IdFormat = keyof typeof SPELLINGS;

/** These ids are never converted, because they have a fixed meaning: "no size", the favorites, and a custom tip. */
const MUST_STAY = ['none', 'favorites', 'custom'];
/**
 * Matches the sandbox's ids, such as 'honey-ember-RG'. Strings with other capital letters are codes or enum values, and
 * stay unchanged.
 */
const ID = /^[^A-Z]+(-(RG|OS|EX))?$/;

/**
 * Maps converted ids to the sandbox's own ids. The keys are strings, because numeric ids in the URLs of requests arrive
 * as strings.
 */
const ownIds = new Map<string, string>();
const sentIds = new Map<string, string>();

/**
 * Returns the id that the app has received for this sandbox id, if a test has changed the ids' format. Returns other
 * values unchanged.
 */
export const sentIdOf = (id: unknown): unknown => sentIds.get(String(id)) ?? id;

/**
 * Converts an id back to the sandbox's own id, if a test has changed the id's format. Returns other values unchanged.
 */
export const originalIdOf = (sent: unknown): unknown => ownIds.get(String(sent)) ?? sent;

/** Returns rules (`ResponseChange`) that convert the ids in responses to another format, such as 'longNumbers'. */
export function createIdChanges(spelling: IdFormat): ResponseChange[] {
  function spell(id: string): string | number {
    if (!ID.test(id) || MUST_STAY.includes(id)) return id;
    // Ids such as '1001' are already numeric, so keep their digits. `longNumbers` and `smallNumbers` send them as
    // numbers instead of strings.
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
