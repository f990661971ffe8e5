/** The kinds of sample pictures. `drawPicture.ts` defines the size and background of each. */
export const LAYOUTS = ['icon', 'dish', 'card', 'backdrop', 'cutout', 'banner', 'hero', 'sodium'] as const;

export type Layout = (typeof LAYOUTS)[number];

/**
 * Returns the URL of a picture with up to three emoji, of which the first is the largest. `colour` is the background as
 * six hex digits.
 */
export type Picture = (layout: Layout, emoji: string, colour?: string) => string;

const hexOf = (character: string) => character.codePointAt(0)?.toString(16).padStart(4, '0');

const segmenter = new Intl.Segmenter();

const codesOf = (emoji: string): string =>
  Array.from(segmenter.segment(emoji), ({ segment }) => Array.from(segment, hexOf).join('-')).join('_');

// Cached, because a menu needs the same emoji thousands of times.
const knownCodes = new Map<string, string>();

function rememberedCodesOf(emoji: string): string {
  const codes = knownCodes.get(emoji) ?? codesOf(emoji);
  knownCodes.set(emoji, codes);
  return codes;
}

/** Returns the function that creates the URLs of this sandbox's pictures. */
export const picturesAt =
  (url: string): Picture =>
  (layout, emoji, colour = 'FFFFFF') =>
    `${url}/pictures/${layout}/${colour}/${rememberedCodesOf(emoji)}.png`;
