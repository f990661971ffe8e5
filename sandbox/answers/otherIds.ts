import { createHash } from 'node:crypto';
import type { OtherForm } from './otherForms';

const hashOf = (id: string, digits: number) =>
  Number.parseInt(createHash('sha1').update(id).digest('hex').slice(0, digits), 16);

/** How servers may write an id like 'honey-ember-RG'. */
const SPELLINGS = {
  /** Above 2^32, so JavaScript leaves the members of a record in the order in which they were added. */
  longNumbers: (id: string) => hashOf(id, 12),
  /** JavaScript moves members with such names to the start of a record, and sorts them. */
  smallNumbers: (id: string) => hashOf(id, 7),
  /** Each contains the letters by which a sauce's variants are marked: EX, OS and RG. */
  capitalWords: (id: string) => `TEXAS-ROSEBURG-${id.toUpperCase()}`,
};

export type IdSpelling = keyof typeof SPELLINGS;

/** The app knows these by their letters: no size, the favorites, and a tip of one's own. */
const MUST_STAY = ['none', 'favorites', 'custom'];
/** What has other capital letters than a sauce's marker is a code or the value of an enum. */
const ID = /^[^A-Z]+(-(RG|OS|EX))?$/;

const ownIds = new Map<string, string>();
const sentIds = new Map<string, string>();

/** What the app calls the id since it has been sent in another spelling. */
export const sentIdOf = (id: unknown): unknown => sentIds.get(String(id)) ?? id;

/** The id that has been sent as this number or text. Anything else stays as it is. */
export const ownIdOf = (sent: unknown): unknown => ownIds.get(String(sent)) ?? sent;

/** Writes all ids in this spelling. Those that are whole numbers already, such as a restaurant's, keep their digits. */
export function idForms(spelling: IdSpelling): OtherForm[] {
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

  /** For a record whose names are ids. A list that goes by the same name stays as it is. */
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
