/** The kinds of sample pictures. `drawPicture.ts` defines the size and background of each. */
export const PICTURE_LAYOUTS = ['icon', 'dish', 'card', 'backdrop', 'cutout', 'banner', 'hero', 'sodium'] as const;

/** The kind of a sample picture, such as 'dish' or 'banner'. */
export type PictureLayout = (typeof PICTURE_LAYOUTS)[number];

/**
 * A function that returns the URL of a picture with these emoji. `drawPicture.ts` defines for how many of them each
 * layout has room. `colour` is the background color as six hex digits.
 */
export type GetPictureUrl = (layout: PictureLayout, emoji: string, colour?: string) => string;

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

/** Returns a function that creates the URLs of the sandbox's pictures. `url` is the URL of the sandbox. */
export const picturesAt =
  (url: string): GetPictureUrl =>
  (layout, emoji, colour = 'FFFFFF') =>
    `${url}/pictures/${layout}/${colour}/${rememberedCodesOf(emoji)}.png`;
