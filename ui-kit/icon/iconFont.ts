import { useSyncExternalStore } from 'react';

/** An icon font in Fontello's format. The app loads the font file under the family `name`. */
export interface IconFontDefinition {
  name: string;
  glyphs: readonly { css: string; code: number }[];
}

let iconFont: { family: string; glyphs: Map<string, string> } | undefined;

export function initWithFontConfig({ name, glyphs }: IconFontDefinition): void {
  iconFont = { family: name, glyphs: new Map(glyphs.map(({ css, code }) => [css, String.fromCodePoint(code)])) };
}

// No subscription is needed, because the font is set before the first render.
const subscribeToNothing = () => () => {};

export const useIconFont = () => useSyncExternalStore(subscribeToNothing, () => iconFont);
