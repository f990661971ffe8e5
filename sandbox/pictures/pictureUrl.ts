export const PICTURE_LAYOUTS = ['icon', 'dish', 'card', 'backdrop', 'cutout', 'banner', 'hero', 'sodium'] as const;

/** Determines the picture's size, the background's shape and the emoji's positions (see drawPicture.ts). */
export type PictureLayout = (typeof PICTURE_LAYOUTS)[number];

/** `emoji` contains up to three emoji, or fewer for some layouts. `colour` is the background, such as 'FFE9B8'. */
export type GetPictureUrl = (layout: PictureLayout, emoji: string, colour?: string) => string;

const hexOf = (character: string) => character.codePointAt(0)?.toString(16).padStart(4, '0');

const segmenter = new Intl.Segmenter();

const codesOf = (emoji: string): string =>
  Array.from(segmenter.segment(emoji), ({ segment }) => Array.from(segment, hexOf).join('-')).join('_');

// A cache, because many pictures show the same emoji.
const knownCodes = new Map<string, string>();

function rememberedCodesOf(emoji: string): string {
  const codes = knownCodes.get(emoji) ?? codesOf(emoji);
  knownCodes.set(emoji, codes);
  return codes;
}

export const createGetPictureUrl =
  (url: string): GetPictureUrl =>
  (layout, emoji, colour = 'FFFFFF') =>
    `${url}/pictures/${layout}/${colour}/${rememberedCodesOf(emoji)}.png`;
