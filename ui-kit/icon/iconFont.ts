import { useSyncExternalStore } from 'react';

/** Fontello's format. `name` is the font family, `css` an icon's name, and `code` its character code. */
export interface IconFontDefinition {
  name: string;
  glyphs: readonly { css: string; code: number }[];
}

let iconFont: { family: string; glyphs: Map<string, string> } | undefined;

/** Call this before the first render. */
export function initWithFontConfig({ name, glyphs }: IconFontDefinition): void {
  iconFont = { family: name, glyphs: new Map(glyphs.map(({ css, code }) => [css, String.fromCodePoint(code)])) };
}

// The font doesn't change after the first render.
const subscribeToNothing = () => () => {};

/** `undefined` if no font is set. */
export const useIconFont = () => useSyncExternalStore(subscribeToNothing, () => iconFont);
