import { useSyncExternalStore } from 'react';

/**
 * An icon font in Fontello's format. `name` is the font family, `css` an icon's name, and `code` the icon's character
 * code.
 */
export interface IconFontDefinition {
  name: string;
  glyphs: readonly { css: string; code: number }[];
}

let iconFont: { family: string; glyphs: Map<string, string> } | undefined;

/** Sets the font of all icons. Call this before the first render. */
export function initWithFontConfig({ name, glyphs }: IconFontDefinition): void {
  iconFont = { family: name, glyphs: new Map(glyphs.map(({ css, code }) => [css, String.fromCodePoint(code)])) };
}

// `useSyncExternalStore` needs a `subscribe` function. This one does nothing, because the font doesn't change after the
// first render.
const subscribeToNothing = () => () => {};

/** Returns the font family and the character of each icon, or `undefined` if no font is set. */
export const useIconFont = () => useSyncExternalStore(subscribeToNothing, () => iconFont);
