import { type DeepLinkParams, idAt, textAt } from '@corvane/core';
import { getDeepLinkPathFromUri } from './getDeepLinkPathFromUri';
import { LINK_PATHS, LINK_QUERY } from './linkPaths';

/** Only one of these codes is set. */
export type LinkCodes = { promocode?: string; rewardId?: string; dealId?: string };

export type Link = {
  /** The path without the query. */
  path: string;
  /** For example, `['burgers', 'classic']` for "menu/burgers/classic". */
  menuSegments?: string[];
  locationId?: string;
  codes?: LinkCodes;
  productNavObj?: { productId: string } | { categoryId: string };
};

function readProductNavObj(read: (name: string) => unknown): Link['productNavObj'] {
  const productId = idAt(read(LINK_QUERY.ProductId));
  if (productId) return { productId };
  const categoryId = idAt(read(LINK_QUERY.CategoryId));
  return categoryId ? { categoryId } : undefined;
}

/** A promo code's parameter can have any name. Mailing tools add parameters such as `utm_source`. */
const firstOwnValue = (query: URLSearchParams) => [...query].find(([name]) => !name.startsWith('utm_'))?.[1];

export function readLink(params: DeepLinkParams | undefined, uri?: string): Link {
  const target = textAt(params, '$deeplink_path') || getDeepLinkPathFromUri(uri) || '';
  const [, rawPath = '', rawQuery] = /^([^?#]*)\??([^#]*)/.exec(target) ?? [];
  const path = rawPath.replace(/\/$/, '');
  const query = new URLSearchParams(rawQuery);
  const segments = path.split('/').slice(1);
  const idAfter = (start: string) => (path.startsWith(start) && segments[0]) || undefined;

  function readCodes(): LinkCodes | undefined {
    const promocode = path.startsWith(LINK_PATHS.Promocode) && firstOwnValue(query);
    if (promocode) return { promocode };
    const rewardId = idAfter(LINK_PATHS.Rewards);
    if (rewardId) return { rewardId };
    const dealId = idAfter(LINK_PATHS.Deals) ?? idAt(params?.deals_id);
    return dealId ? { dealId } : undefined;
  }

  const namedByPath = path.startsWith(LINK_PATHS.Products) ? readProductNavObj((name) => query.get(name)) : undefined;
  return {
    path,
    menuSegments: path.startsWith(LINK_PATHS.Menu) ? segments : undefined,
    locationId: idAfter(LINK_PATHS.Locations),
    codes: readCodes(),
    productNavObj: namedByPath ?? readProductNavObj((name) => params?.[name]),
  };
}
