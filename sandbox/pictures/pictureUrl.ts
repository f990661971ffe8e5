export const LAYOUTS = ['icon', 'dish', 'card', 'backdrop', 'cutout', 'banner', 'hero', 'sodium'] as const;

export type Layout = (typeof LAYOUTS)[number];

/** Up to three emoji, the first drawn largest, on a colour given as six hex digits. */
export type Picture = (layout: Layout, emoji: string, colour?: string) => string;

const hexOf = (character: string) => character.codePointAt(0)?.toString(16).padStart(4, '0');

const segmenter = new Intl.Segmenter();

const codesOf = (emoji: string): string =>
  Array.from(segmenter.segment(emoji), ({ segment }) => Array.from(segment, hexOf).join('-')).join('_');

// A menu asks for the same few emoji thousands of times.
const knownCodes = new Map<string, string>();

function rememberedCodesOf(emoji: string): string {
  const codes = knownCodes.get(emoji) ?? codesOf(emoji);
  knownCodes.set(emoji, codes);
  return codes;
}

/** Gives the function that writes the addresses of this sandbox's pictures. */
export const picturesAt =
  (url: string): Picture =>
  (layout, emoji, colour = 'FFFFFF') =>
    `${url}/pictures/${layout}/${colour}/${rememberedCodesOf(emoji)}.png`;
